import { isRecent } from '@/base/time/isRecent';
import { ExpectedError, isAbortError, reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { orIfNotFound } from './orIfNotFound';

/** What a record held before a write: how much, or which. */
type Before = { amount?: number; ids?: string[] };

/**
 * Reads the record that a write would have changed: what its answer would have been, or `undefined` if it was not done,
 * as when there is no such record. Fails while that can't be told. "nowhere": no record tells, or nobody knew it before.
 */
type FindDone<Answer> = ((before: Before) => Promise<Answer | 'nowhere' | undefined>) | 'nowhere';

/** For `findDone`: what an answer has to say, or nobody can tell. */
export const requireValue = <Value>(value: Value | undefined): Value => {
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
export const isAlreadyExplained = (error: unknown) =>
  error instanceof UnknownOutcome || (error instanceof ApiRequestError && error.hasEndedSession);

/** The service may have done what was asked. A refusal says that it has not. */
export const isAnswerLost = (error: unknown): error is ApiRequestError =>
  error instanceof ApiRequestError && (error.status === undefined || error.status >= 500);

/** What a write brings along for the case that its answer is lost. */
export type WriteRecovery<Answer> = {
  findDone: FindDone<Answer>;
  /** What it is in the person's eyes, "Mug": the question whether it went through names it. */
  about: string;
  /** What they saw of the record when they pressed. Once that is another, the same press is a new wish. */
  shown?: unknown;
  /** What they didn't see of it, for `findDone`. What isn't known then proves nothing later. */
  before?: Before;
  /** How long the work may take, in milliseconds. It is looked for until then; without it, once. */
  usualTime?: number;
};

/** The same where no record can be asked: a service that says "no" itself has not done it, whatever its status. */
const mayBeDone = (error: unknown, { findDone }: WriteRecovery<unknown>): error is ApiRequestError => {
  if (!isAnswerLost(error)) return false;
  const { success }: { success?: unknown } = error.body ?? {};
  return findDone !== 'nowhere' || success !== false;
};

/** Whether the person wants another look, or what may have arrived sent once more. */
export type AskToTryAgain = (what: 'look_again' | 'send_again', about: string) => Promise<boolean>;

/** A write without an answer, and when it was sent. */
type Attempt = { since: number; before: Before };

type Attempts = Record<string, Attempt>;

/** What is the app's business, and not that of a client that the sandbox's tests use as well. */
type WriteOnceSettings = {
  askForMore: AskToTryAgain;
  record: { read: () => Attempts; write: (all: Attempts) => unknown };
};

let kept: Attempts = {};

let help: WriteOnceSettings = {
  askForMore: async () => false,
  record: { read: () => kept, write: (all) => (kept = all) },
};

/** The phone may end the app at any moment: what was begun outlasts it in the record. */
export const configureWriteOnce = (given: WriteOnceSettings) => {
  help = given;
};

const LOOK_AGAIN_AFTER_MS = 3000;
/** Once it should be done, only a look that failed is followed by another. */
const RETRY_LOOK_AFTER_MS = 1000;

/** Who has no line at all is asked after so many looks. */
const MAX_FAILED_LOOKS = 3;

const DAY = 86_400_000;

/** Without `begun` it is known how it ended. */
const updateAttempts = (attemptKey: string, begun?: Attempt) => {
  const { [attemptKey]: _, ...others } = help.record.read();
  const fresh = Object.entries(others).filter(([, { since }]) => isRecent(since, DAY, Date.now()));
  help.record.write({ ...Object.fromEntries(fresh), ...(begun && { [attemptKey]: begun }) });
};

/** What is on its way: a request, or a question about one. */
const underWay = new Map<string, Promise<unknown>>();

const join = <Answer>(what: string, begin: () => Promise<Answer>) => {
  const work = underWay.get(what) ?? begin().finally(() => underWay.delete(what));
  underWay.set(what, work);
  return work as Promise<Answer>;
};

/** The record holds it until its end is known. */
const request = async <Answer>(attemptKey: string, send: () => Promise<Answer>, lookup: WriteRecovery<Answer>) => {
  const { before = {}, usualTime = 0 } = lookup;
  updateAttempts(attemptKey, { since: Date.now(), before });
  try {
    const answer = await send();
    updateAttempts(attemptKey);
    return answer;
  } catch (error) {
    if (!mayBeDone(error, lookup)) updateAttempts(attemptKey);
    else if (error.isAnswered) updateAttempts(attemptKey, { since: Date.now() - usualTime, before });
    throw error;
  }
};

const lookUp = async <Answer>(attemptKey: string, lookup: WriteRecovery<Answer>, { since, before }: Attempt) => {
  const { findDone, about, usualTime = 0 } = lookup;
  const ask = (what: Parameters<AskToTryAgain>[0]) => join(`${what} ${attemptKey}`, () => help.askForMore(what, about));
  for (let failed = 0; ; ) {
    const isLast = !isRecent(since, usualTime, Date.now());
    try {
      // What should have been made may not be there yet.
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
 * Sends what must not be done twice. When its answer is lost, the record tells whether it was done: then this ends as with
 * the answer, otherwise as the failure that it is. The same `wish` looks before it writes once more, however often it is
 * pressed. It joins a request that is on its way, but looks for itself: who has wished it first may have gone.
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
      // Without any answer slow work may still come, and what is on a slow line: the next press looks once more.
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
