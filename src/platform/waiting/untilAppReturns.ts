import { getAppState, onAppStateChange } from '../appState/appState';

/** What opens over the app puts it into the background long before, in milliseconds. */
const GIVE_UP_AFTER_MS = 4000;

/**
 * What somebody answers to a question of the system's, or of another app, that opens over this one. Nothing when this one is
 * in front again and still has no answer: some packages lose it, if the home button was pressed for instance.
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
