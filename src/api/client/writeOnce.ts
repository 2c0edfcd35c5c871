import { isRecent } from '@/base/time/isRecent';
import { ExpectedError, isAbortError, reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { orIfNotFound } from './orIfNotFound';

/** The state of a record before a write: an amount, or the ids of its items. */
type Before = { amount?: number; ids?: string[] };

/**
 * Reads the record that a write changes. Resolves to what the write's answer would have been, or to `undefined` if it wasn't
 * done, as after a 404. Rejects while this is unclear. "nowhere": no record shows it, or its state before the write is unknown.
 */
type FindDone<Answer> = ((before: Before) => Promise<Answer | 'nowhere' | undefined>) | 'nowhere';

/** Throws if a value is missing. In `findDone`: without this value nobody can tell whether the write went through. */
export const requireValue = <Value>(value: Value | undefined): Value => {
  if (value === undefined) throw new ExpectedError('The record lacks what would tell');
  return value;
};

/** Thrown by `findDone`: the write went through, but its result can't be returned here. */
export class DoneElsewhere extends ExpectedError {
  override name = 'DoneElsewhere';
}

/** Nobody knows whether a write went through. The user has been told so, and must not be told that it failed. */
class UnknownOutcome extends ExpectedError {
  override name = 'UnknownOutcome';
}

/** Whether the user needs no error message: the page offers the sign-in by itself, or they know that the outcome is unknown. */
export const isAlreadyExplained = (error: unknown) =>
  error instanceof UnknownOutcome || (error instanceof ApiRequestError && error.hasEndedSession);

/** Whether the service may have done the work all the same: there was no answer, or a 5xx. A 4xx means that it hasn't. */
export const isAnswerLost = (error: unknown): error is ApiRequestError =>
  error instanceof ApiRequestError && (error.status === undefined || error.status >= 500);

/** How to find out whether a write went through if its answer is lost. */
export type WriteRecovery<Answer> = {
  findDone: FindDone<Answer>;
  /** What the write is about, e.g. "Mug". Shown when the user is asked whether to try again. */
  about: string;
  /** What the screen showed of the record at the press. If that has changed, the same press is a new write, not a repetition. */
  shown?: unknown;
  /** What `findDone` needs of the record before the write, if the screen doesn't show it. Stored with the attempt. */
  before?: Before;
  /** How long the work may take, in milliseconds. Until then `findDone` is called repeatedly; by default once. */
  usualTime?: number;
};

/** Like `isAnswerLost`. But where no record can be checked, `success: false` in the body is a refusal, whatever the status. */
const mayBeDone = (error: unknown, { findDone }: WriteRecovery<unknown>): error is ApiRequestError => {
  if (!isAnswerLost(error)) return false;
  const { success }: { success?: unknown } = error.body ?? {};
  return findDone !== 'nowhere' || success !== false;
};

/** Asks the user whether to check again, or to send again what may have arrived. */
export type AskToTryAgain = (what: 'look_again' | 'send_again', about: string) => Promise<boolean>;

/** A write whose outcome is unknown, and when it was sent. */
type Attempt = { since: number; before: Before };

type Attempts = Record<string, Attempt>;

/** Set by the app. The sandbox's tests use the client without dialogs and storage. */
type WriteOnceSettings = {
  askForMore: AskToTryAgain;
  record: { read: () => Attempts; write: (all: Attempts) => unknown };
};

let kept: Attempts = {};

let help: WriteOnceSettings = {
  askForMore: async () => false,
  record: { read: () => kept, write: (all) => (kept = all) },
};

/** Called once by the app. `record` keeps the attempts on the phone, which may end the app at any moment. */
export const configureWriteOnce = (given: WriteOnceSettings) => {
  help = given;
};

const LOOK_AGAIN_AFTER_MS = 3000;
/** After the usual time only a check that failed is repeated. */
const RETRY_LOOK_AFTER_MS = 1000;

/** After so many failed checks the user is asked whether to go on. */
const MAX_FAILED_LOOKS = 3;

const DAY = 86_400_000;

/** Stores an attempt. Without `begun` it is deleted, as its outcome is known. */
const updateAttempts = (attemptKey: string, begun?: Attempt) => {
  const { [attemptKey]: _, ...others } = help.record.read();
  const fresh = Object.entries(others).filter(([, { since }]) => isRecent(since, DAY, Date.now()));
  help.record.write({ ...Object.fromEntries(fresh), ...(begun && { [attemptKey]: begun }) });
};

/** Requests and questions to the user that are still open. The same press joins them. */
const underWay = new Map<string, Promise<unknown>>();

const join = <Answer>(what: string, begin: () => Promise<Answer>) => {
  const work = underWay.get(what) ?? begin().finally(() => underWay.delete(what));
  underWay.set(what, work);
  return work as Promise<Answer>;
};

/** Sends the write. The attempt stays stored until its outcome is known. */
const request = async <Answer>(attemptKey: string, send: () => Promise<Answer>, lookup: WriteRecovery<Answer>) => {
  const { before = {}, usualTime = 0 } = lookup;
  updateAttempts(attemptKey, { since: Date.now(), before });
  try {
    const answer = await send();
    updateAttempts(attemptKey);
    return answer;
  } catch (error) {
    if (!mayBeDone(error, lookup)) updateAttempts(attemptKey);
    // The service has answered, so it isn't working on the write any more: one check is enough.
    else if (error.isAnswered) updateAttempts(attemptKey, { since: Date.now() - usualTime, before });
    throw error;
  }
};

/** Resolves to the write's answer, to `undefined` if it wasn't done, or to "nowhere" if the user wants it sent again. */
const lookUp = async <Answer>(attemptKey: string, lookup: WriteRecovery<Answer>, { since, before }: Attempt) => {
  const { findDone, about, usualTime = 0 } = lookup;
  const ask = (what: Parameters<AskToTryAgain>[0]) => join(`${what} ${attemptKey}`, () => help.askForMore(what, about));
  for (let failed = 0; ; ) {
    const isLast = !isRecent(since, usualTime, Date.now());
    try {
      // A record that the write should have created may not exist.
      const done = findDone === 'nowhere' ? findDone : await orIfNotFound(findDone(before), undefined);
      if (done === 'nowhere' && !(await ask('send_again'))) throw new UnknownOutcome();
      if (done !== undefined || isLast) return done;
    } catch (error) {
      if (error instanceof DoneElsewhere) updateAttempts(attemptKey);
      if (error instanceof DoneElsewhere || isAlreadyExplained(error) || isAbortError(error)) throw error;
      reportError(error);
      failed += 1;
      if (failed === MAX_FAILED_LOOKS) {
        if (!(await ask('look_again'))) throw new UnknownOutcome(undefined, { cause: error });
        failed = 0;
        continue;
      }
    }
    await new Promise((goOn) => setTimeout(goOn, isLast ? RETRY_LOOK_AFTER_MS : LOOK_AGAIN_AFTER_MS));
  }
};

/**
 * Sends a write that must not be done twice. If its answer is lost, `findDone` checks whether it went through: then this resolves
 * as if the answer had come, otherwise it rejects with the request's error. The next call with the same `attemptKey` joins a
 * running request, or checks before it sends another. Each call checks for itself, as the first caller may be gone.
 */
export const writeOnce = async <Answer>(
  attemptKey: string,
  send: () => Promise<Answer>,
  lookup: WriteRecovery<Answer>,
): Promise<Answer> => {
  let failure: ApiRequestError | undefined;
  for (;;) {
    const begun = underWay.has(attemptKey) ? undefined : help.record.read()[attemptKey];
    const done = begun && (await lookUp(attemptKey, lookup, begun));
    if (done === 'nowhere') failure = undefined;
    else if (done !== undefined) {
      updateAttempts(attemptKey);
      return done;
    }
    if (failure) {
      // Slow work, or a request on a slow connection, may still arrive: the attempt stays, so that the next press checks again.
      if (failure.isAnswered || !(lookup.usualTime || failure.isOverdue)) updateAttempts(attemptKey);
      throw failure;
    }
    try {
      return await join(attemptKey, () => request(attemptKey, send, lookup));
    } catch (error) {
      if (!mayBeDone(error, lookup)) throw error;
      failure = error;
    }
  }
};
