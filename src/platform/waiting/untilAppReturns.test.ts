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
  for (const listener of mockListeners) listener();
  await jest.advanceTimersByTimeAsync(seconds * 1000);
};

test('waits while the app is in the background, and gives up soon after it returns', async () => {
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
