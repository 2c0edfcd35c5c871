import { getAppState, onAppStateChange } from '../appState/appState';

/** A question of the system's that has come up puts the app into the background long before, in milliseconds. */
const PATIENCE = 4000;

/**
 * What somebody says to a question that the system asks over the app. Nothing when they left it by the home button: it has
 * gone then, and some packages wait for its answer for ever.
 */
export const answered = <T>(question: Promise<T>) =>
  new Promise<T | undefined>((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      if (getAppState() === 'active') timer = setTimeout(end, PATIENCE);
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
