/** An error that isn't the app's fault: no connection, a refused request, a phone that lacks something. */
export class ExpectedError extends Error {
  override name = 'ExpectedError';
}

/** Stops work that nobody waits for any more. An aborted request throws an error of the same name. */
export class AbortError extends Error {
  override name = 'AbortError';
}

export const isAbortError = (error: unknown) => error instanceof Error && error.name === 'AbortError';

/** Aborted work, and code of a page that couldn't be loaded. */
const ALWAYS_EXPECTED = ['AbortError', 'AsyncRequireError'];

type Options = {
  /** Names of errors that are expected here, such as "SyntaxError" for a text that may be invalid. */
  unless?: string | string[];
};

// Used until the reporting service has started, and during development.
let send = (error: unknown): void => console.error(error);

/** Sets the service that receives the reports. */
export const sendReportsTo = (service: (error: unknown) => void) => {
  send = service;
};

/** Errors that were sent already: several places may catch and report the same one. */
const reported = new WeakSet<object>();

/**
 * Call this in every `catch` that continues as if nothing had happened. It tells the developers, unless no code could have
 * prevented the error: an `ExpectedError`, such as a refused or lost request, or one that is named in `unless`.
 */
export const reportError = (error: unknown, { unless = [] }: Options = {}): undefined => {
  if (error instanceof ExpectedError) return;
  if (error instanceof Object) {
    const expected: unknown[] = [...ALWAYS_EXPECTED, unless].flat();
    if (reported.has(error) || ('name' in error && expected.includes(error.name))) return;
    reported.add(error);
  }
  send(error);
};
