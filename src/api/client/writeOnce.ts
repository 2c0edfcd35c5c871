import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';

/**
 * Reads the record that a write would have changed: what its answer would have been, or `undefined` if it was not done,
 * as when there is no such record. Fails while that can't be told. "nowhere": no record tells.
 */
export type FindDone<Answer> = (() => Promise<Answer | undefined>) | 'nowhere';

/** For `findDone`: what an answer has to say, or nobody can tell. */
export const needed = <Value>(value: Value | undefined): Value => {
  if (value === undefined) throw new ExpectedError('The record lacks what would tell');
  return value;
};

/** Thrown by `findDone`: it was done, but what came of it can't be given back here. */
export class DoneElsewhere extends ExpectedError {
  override name = 'DoneElsewhere';
}

/** Nobody knows whether a write was done. The person has heard that, and that it is not to be called a failure. */
class UnknownOutcome extends ExpectedError {
  override name = 'UnknownOutcome';
}

/** There is nothing more to say: the page offers the sign-in by itself, or the person knows that the outcome is open. */
export const isTold = (error: unknown) =>
  error instanceof UnknownOutcome || (error instanceof ApiRequestError && error.hasEndedSession);

/** The service may have done what was asked. A refusal says that it has not. */
export const isLost = (error: unknown) =>
  error instanceof ApiRequestError && (error.status === undefined || error.status >= 500);

/** Whether the person wants another look, or what may have arrived sent once more. */
export type AskForMore = (what: 'look_again' | 'send_again') => Promise<boolean>;

let askForMore: AskForMore = async () => false;

/** The app's windows are no business of the client, which the sandbox's tests use as well. */
export const askPersonWith = (ask: AskForMore) => {
  askForMore = ask;
};

const lookUp = async <Answer>(findDone: FindDone<Answer>): Promise<Answer | undefined> => {
  if (findDone === 'nowhere') {
    if (await askForMore('send_again')) return undefined;
    throw new UnknownOutcome();
  }
  try {
    return await findDone();
  } catch (error) {
    // What should have been made isn't there.
    if (error instanceof ApiRequestError && error.status === 404) return undefined;
    if (error instanceof DoneElsewhere || isTold(error)) throw error;
    reportError(error);
    if (await askForMore('look_again')) return lookUp(findDone);
    throw new UnknownOutcome(undefined, { cause: error });
  }
};

/** Writes whose outcome is open, each with what knows the record as it was before. */
const open = new Map<string, FindDone<unknown>>();

/**
 * Sends what must not be done twice. When its answer is lost, the record tells whether it was done: then this ends as with
 * the answer, otherwise as the failure that it is. As long as nobody can tell, the same `request` looks before it writes,
 * however often it is pressed.
 */
export const writeOnce = async <Answer>(
  request: string,
  send: () => Promise<Answer>,
  findDone: FindDone<Answer>,
): Promise<Answer> => {
  let failure: unknown;
  for (;;) {
    const earlier = open.get(request) as FindDone<Answer> | undefined;
    if (earlier) {
      const done = await lookUp(earlier).catch((error) => {
        if (error instanceof DoneElsewhere) open.delete(request);
        throw error;
      });
      open.delete(request);
      if (done !== undefined) return done;
      // What can't be looked up was sent again because the person wants it.
      if (failure && earlier !== 'nowhere') throw failure;
    }
    try {
      return await send();
    } catch (error) {
      if (!isLost(error)) throw error;
      failure = error;
      open.set(request, findDone);
    }
  }
};
