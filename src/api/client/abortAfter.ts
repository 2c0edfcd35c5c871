import { AbortError } from '@/platform/errorReports/reportError';

/**
 * Aborts the work when `caller` aborts or the time is up, and rejects with an `AbortError`. The phone's `fetch` has no time limit
 * of its own, and reports an aborted request like any other failure.
 */
export const abortAfter = async <Answer>(
  milliseconds: number,
  work: (signal: AbortSignal) => Promise<Answer>,
  caller?: AbortSignal,
): Promise<Answer> => {
  if (caller?.aborted) throw new AbortError();
  const controller = new AbortController();
  const stop = () => controller.abort();
  const stopped = new Promise<never>((_, fail) => {
    controller.signal.addEventListener('abort', () => fail(new AbortError()));
  });
  const timer = setTimeout(stop, milliseconds);
  caller?.addEventListener('abort', stop);
  try {
    return await Promise.race([work(controller.signal), stopped]);
  } finally {
    clearTimeout(timer);
    caller?.removeEventListener('abort', stop);
  }
};
