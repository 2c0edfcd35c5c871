import { AbortError } from '@/platform/errorReports/reportError';

/**
 * Ends the work when its caller does, or when its time is up: with `CalledOff`, whatever the transport makes of the signal.
 * A phone's own waits for ever, and names a request that was called off like any other failure.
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
