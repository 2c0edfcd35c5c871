/** What goes wrong without a fault in the app: a lost line, a refusal, a phone that lacks something. */
export class ExpectedError extends Error {
  override name = 'ExpectedError';
}

/** Ends work whose person has gone. A request that was called off has the same name. */
export class AbortError extends Error {
  override name = 'AbortError';
}

export const isAbortError = (error: unknown) => error instanceof Error && error.name === 'AbortError';

/** Work that was called off, and a page's file that did not arrive. */
const ALWAYS_EXPECTED = ['AbortError', 'AsyncRequireError'];

type Options = {
  /** The names of errors that may pass here: "SyntaxError" where a text may be unreadable. */
  unless?: string | string[];
};

// Until the service has started, and while developing.
let send = (error: unknown): void => console.error(error);

/** Says who takes the reports. */
export const sendReportsTo = (service: (error: unknown) => void) => {
  send = service;
};

/** One error may pass several hands, each of which reports it. */
const reported = new WeakSet<object>();

/**
 * The end of every `catch` that goes on as if nothing had happened. Tells the developers, unless no code could have
 * prevented the error: an `ExpectedError`, such as a refused or lost request, or one that is named.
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
