import type { AppState } from '../appState/types';
import { untilAppReturns } from './untilAppReturns';

let mockState: AppState = 'active';
const mockListeners: (() => void)[] = [];
jest.mock('../appState/appState', () => ({
  getAppState: () => mockState,
  onAppStateChange: (listener: () => void) => {
    mockListeners.push(listener);
    return () => {};
  },
}));

const go = async (state: AppState, seconds: number) => {
  mockState = state;
  for (const tell of mockListeners) tell();
  await jest.advanceTimersByTimeAsync(seconds * 1000);
};

test('a question may stay open for long, and ends when the app is back without an answer', async () => {
  jest.useFakeTimers();
  let answer = (_: string) => {};
  const given = untilAppReturns(
    new Promise<string>((done) => {
      answer = done;
    }),
  );
  const heard = jest.fn();
  untilAppReturns(new Promise(() => {})).then(heard);

  await go('background', 600);
  expect(heard).not.toHaveBeenCalled();
  answer('yes');
  await expect(given).resolves.toBe('yes');
  await go('active', 10);
  expect(heard).toHaveBeenCalledWith(undefined);
});
