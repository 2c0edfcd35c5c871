import '@/app/texts';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';
import { withWindowVisit } from '@/elements/visit/withWindowVisit';
import { type Transcriber, useVoiceRecording } from './useVoiceRecording';

Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

/** A request that the test answers when it wants to. */
const question = <Answer,>() => {
  let answer: (value: Answer) => void = () => {};
  const asked = jest.fn(
    () =>
      new Promise<Answer>((done) => {
        answer = done;
      }),
  );
  return { asked, answer: (value: Answer) => answer(value) };
};

const mockCheck = jest.fn(async () => 'granted');
const mockRequest = jest.fn();
jest.mock('@/platform/permissions/permissions', () => ({
  checkPermission: () => mockCheck(),
  requestPermission: () => mockRequest(),
}));
const mockStart = jest.fn();
jest.mock('@/platform/sound/recorder', () => ({ startRecording: () => mockStart() }));
const mockAlert = jest.fn();
jest.mock('@/platform/alerts/showAlert', () => ({ showAlert: (...alert: unknown[]) => mockAlert(...alert) }));
jest.mock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
jest.mock('@/base/analytics/captureAnalyticsEvent', () => ({ captureAnalyticsEvent: () => {} }));

let length = 0;
const newRecording = (uri = 'file:///take.m4a') => ({
  getLength: () => length,
  isInterrupted: () => false,
  stop: jest.fn(async () => ({ uri, name: 'take.m4a', mimeType: 'audio/mp4', milliseconds: length })),
  cancel: jest.fn(async () => {}),
});

type VoiceTake = ReturnType<typeof useVoiceRecording>;
type SheetProps = { visible: boolean; transcriber: Transcriber; onDrawn: (take: VoiceTake) => void };

const Sheet = withWindowVisit(({ visible, transcriber, onDrawn }: SheetProps) => {
  onDrawn(useVoiceRecording(visible, transcriber));
  return null;
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

const openSheet = async () => {
  const transcription = question<string | undefined>();
  let drawn = {} as VoiceTake;
  const sheet = (visible: boolean) => (
    <Sheet
      visible={visible}
      transcriber={transcription.asked}
      onDrawn={(take) => {
        drawn = take;
      }}
    />
  );
  let screen: ReactTestRenderer | undefined;
  const show = async (isOpen: boolean) => {
    await act(async () => {
      if (screen) screen.update(sheet(isOpen));
      else screen = create(sheet(isOpen));
    });
  };
  await show(true);
  return {
    show,
    transcription,
    take: () => drawn,
    /** Doesn't wait for the work that the press starts. */
    press: async (name: 'start' | 'stop' | 'rerecord') => {
      await act(async () => {
        drawn[name]();
      });
      await pass(0);
    },
  };
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockCheck.mockResolvedValue('granted');
  length = 0;
});
afterEach(() => jest.useRealTimers());

test('transcribes a recording half a second after it ends', async () => {
  const { press, take, transcription } = await openSheet();
  mockStart.mockResolvedValue(newRecording());
  await press('start');
  length = 3200;
  await pass(200);
  expect(take()).toMatchObject({ step: 'recording', seconds: 3 });
  await press('stop');
  expect(take()).toMatchObject({ step: 'recorded', seconds: 3, uri: 'file:///take.m4a', isTranscribing: true });
  expect(transcription.asked).not.toHaveBeenCalled();
  await pass(500);
  await act(async () => transcription.answer('ปวดท้อง'));
  expect(take()).toMatchObject({ transcription: 'ปวดท้อง', isTranscribing: false });
  await press('rerecord');
  expect(take()).toMatchObject({ step: 'ready', seconds: 0, transcription: '' });
});

test('stops at the maximum length, and tells the user', async () => {
  const { press, take } = await openSheet();
  mockStart.mockResolvedValue(newRecording());
  await press('start');
  length = 180_400;
  await pass(200);
  expect(take()).toMatchObject({ step: 'recorded', seconds: 180 });
  expect(mockAlert).toHaveBeenCalledWith(expect.anything(), expect.stringContaining('180'));
});

test('doesn’t record if the sheet is closed while the phone asks for permission', async () => {
  const permission = question<string>();
  mockCheck.mockResolvedValue('denied');
  mockRequest.mockImplementation(permission.asked);
  const { press, show } = await openSheet();
  await press('start');
  await show(false);
  permission.answer('granted');
  await pass(0);
  expect(mockStart).not.toHaveBeenCalled();
  expect(mockAlert).not.toHaveBeenCalled();
});

test('cancels a recording if the sheet is closed while the recorder starts', async () => {
  const microphone = question<ReturnType<typeof newRecording>>();
  mockStart.mockImplementation(microphone.asked);
  const { press, show, take } = await openSheet();
  await press('start');
  await press('start');
  await show(false);
  await show(true);
  const recording = newRecording();
  microphone.answer(recording);
  await pass(0);
  expect(mockStart).toHaveBeenCalledTimes(1);
  expect(recording.cancel).toHaveBeenCalled();
  expect(take()).toMatchObject({ step: 'ready', seconds: 0 });
});

test('doesn’t transcribe after the sheet is closed, and ignores a late transcription', async () => {
  const { press, show, take, transcription } = await openSheet();
  mockStart.mockImplementation(async () => newRecording());
  await press('start');
  await press('stop');
  await show(false);
  await pass(1000);
  expect(transcription.asked).not.toHaveBeenCalled();

  await show(true);
  await press('start');
  await press('stop');
  await pass(500);
  expect(transcription.asked).toHaveBeenCalledTimes(1);
  await show(false);
  await show(true);
  await act(async () => transcription.answer('ปวดท้อง'));
  expect(take()).toMatchObject({ step: 'ready', transcription: '', isTranscribing: false });
  expect(mockAlert).not.toHaveBeenCalled();
});
