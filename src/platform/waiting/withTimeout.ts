import { ExpectedError } from '../errorReports/reportError';

/** Resolves like `work`, but rejects if that takes too long. */
export const withTimeout = <T>(milliseconds: number, work: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new ExpectedError('No answer in time')), milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
