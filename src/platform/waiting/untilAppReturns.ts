import { getAppState, onAppStateChange } from '../appState/appState';

/** A dialog or another app that opens over this one puts it into the background long before. */
const GIVE_UP_AFTER_MS = 4000;

/**
 * Waits for the answer to a system dialog, or from another app, that opens over this one. Resolves with undefined if this app
 * is in front again without one: some packages lose it, for instance when the home button was pressed.
 */
export const untilAppReturns = <T>(question: Promise<T>) =>
  new Promise<T | undefined>((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      if (getAppState() === 'active') timer = setTimeout(end, GIVE_UP_AFTER_MS);
    };
    const stop = onAppStateChange(wait);
    const end = () => {
      stop();
      clearTimeout(timer);
      resolve(undefined);
    };
    wait();
    question.then(resolve, reject).finally(end);
  });
