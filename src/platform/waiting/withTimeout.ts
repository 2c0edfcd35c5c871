import { ExpectedError } from '../errorReports/reportError';

/** The work's answer, or a failure when there is none in time. */
export const withTimeout = <T>(milliseconds: number, work: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new ExpectedError('No answer in time')), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
