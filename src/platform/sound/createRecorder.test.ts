/*
 * Tests the rules that createRecorder puts around a microphone: one recording at a time, a single
 * call of finish, and an early end that still yields the file. The microphone is a plain object,
 * and mocks replace the app state and the deletion of files, so the tests trigger each event
 * themselves.
 */
import type { AppState } from '../appState/types';
import { createRecorder } from './createRecorder';

/**
 * Holds the listener of the latest recording, so that a test can send the app to the background.
 */
let changeState: (state: AppState) => void;
jest.mock('../appState/appState', () => ({
  onAppStateChange: (listener: typeof changeState) => {
    changeState = listener;
    return () => {};
  },
}));
const mockDelete = jest.fn();
jest.mock('../files/files', () => ({ deleteFile: (uri: string) => mockDelete(uri) }));

const take = { uri: 'file:///take.m4a', name: 'take.m4a', mimeType: 'audio/mp4', milliseconds: 1000 };

test('runs one recording at a time, and allows the next when it has ended or failed', async () => {
  // Here ended never resolves, so only stop and cancel can end a recording.
  const open = jest.fn(async () => ({ ended: new Promise(() => {}), finish: async () => take }));
  const start = createRecorder(open);
  open.mockRejectedValueOnce(new Error('No microphone'));
  await expect(start()).rejects.toThrow('No microphone');

  const first = await start();
  await expect(start()).rejects.toThrow('Another recording');
  expect([await first.stop(), await first.stop()]).toEqual([take, take]);

  const second = await start();
  await second.cancel();
  expect(mockDelete).toHaveBeenCalledWith(take.uri);
});

test.each(['the app leaves the screen', 'the microphone is taken away'])(
  'keeps the recording so far when %s',
  async (cause) => {
    let takeAway = () => {};
    const ended = new Promise<void>((done) => {
      takeAway = done;
    });
    const finish = jest.fn(async () => take);
    const recording = await createRecorder(async () => ({ ended, finish }))();
    expect(recording.isInterrupted()).toBe(false);
    if (cause.startsWith('the app')) changeState('background');
    else takeAway();
    // When the microphone is taken away, interrupt runs in a then callback, one microtask later.
    await Promise.resolve();
    expect(recording.isInterrupted()).toBe(true);
    expect(await recording.stop()).toBe(take);
    // The interruption has already called finish, and stop only hands out its result.
    expect(finish).toHaveBeenCalledTimes(1);
  },
);
