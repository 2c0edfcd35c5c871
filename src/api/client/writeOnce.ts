import { isRecent } from '@/base/time/isRecent';
import { DAY } from '@/base/time/units';
import { ExpectedError, isAbortError, reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { orIfNotFound } from './orIfNotFound';

/** The state of a record before a write: an amount, or the ids of its items. */
type Before = { amount?: number; ids?: string[] };

/**
 * Reads the record that a write changes. Resolves to what the write's answer would have been, or to `undefined` if it wasn't
 * done, as after a 404. Rejects while this is unclear. "cannot_tell": no record shows it, or its state before the write is
 * unknown.
 */
type FindResult<Answer> = ((before: Before) => Promise<Answer | 'cannot_tell' | undefined>) | 'cannot_tell';

/** Throws if a value is missing. In `findResult`: without this value nobody can tell whether the write went through. */
export const requireValue = <Value>(value: Value | undefined): Value => {
  if (value === undefined) throw new ExpectedError('The answer lacks a required value');
  return value;
};

/** Thrown by `findResult`: the write went through, but its result can't be returned here. */
export class DoneWithoutResult extends ExpectedError {
  override name = 'DoneWithoutResult';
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
  findResult: FindResult<Answer>;
  /** What the write is about, e.g. "Mug". Shown when the user is asked whether to try again. */
  about: string;
  /** What the screen showed of the record at the press. If that has changed, the same press is a new write, not a repetition. */
  shown?: unknown;
  /** What `findResult` needs of the record before the write, if the screen doesn't show it. Stored with the attempt. */
  before?: Before;
  /** How long the work may take, in milliseconds. Until then `findResult` is called repeatedly; by default once. */
  usualTime?: number;
};

/** Like `isAnswerLost`. But where no record can be checked, `success: false` in the body is a refusal, whatever the status. */
const mayBeDone = (error: unknown, { findResult }: WriteRecovery<unknown>): error is ApiRequestError => {
  if (!isAnswerLost(error)) return false;
  const { success }: { success?: unknown } = error.body ?? {};
  return findResult !== 'cannot_tell' || success !== false;
};

/** Asks the user whether to check again, or to send a write again that may have arrived. */
export type AskToTryAgain = (what: 'look_again' | 'send_again', about: string) => Promise<boolean>;

type Write<Answer> = WriteRecovery<Answer> & {
  /** The same for each press that means the same write. */
  key: string;
  send: () => Promise<Answer>;
};

/** A write whose outcome is unknown, and when it was sent. */
type Attempt = { id: number; since: number; before: Before };

/** By the writes' keys. */
type Attempts = Record<string, Attempt>;

type WriteOnceSettings = {
  askToTryAgain: AskToTryAgain;
  /** Keeps the attempts on the phone, which may end the app at any moment. */
  storage: { read: () => Attempts; write: (all: Attempts) => unknown };
};

let inMemory: Attempts = {};

/** The sandbox's tests use the client without dialogs and storage. */
let settings: WriteOnceSettings = {
  askToTryAgain: async () => false,
  storage: { read: () => inMemory, write: (all) => (inMemory = all) },
};

/** Called once by the app. */
export const configureWriteOnce = (given: WriteOnceSettings) => {
  settings = given;
};

/** All other stored attempts, without those older than a day. */
const readOtherAttempts = (key: string) => {
  const { [key]: _, ...others } = settings.storage.read();
  return Object.fromEntries(Object.entries(others).filter(([, { since }]) => isRecent(since, DAY, Date.now())));
};

const saveAttempt = (key: string, attempt: Attempt) =>
  settings.storage.write({ ...readOtherAttempts(key), [key]: attempt });

/** Call it when the attempt's outcome is known. A later attempt at the same write stays. */
const clearAttempt = (key: string, { id }: Attempt) => {
  if (settings.storage.read()[key]?.id === id) settings.storage.write(readOtherAttempts(key));
};

/** Requests and questions to the user that are still open. The same press joins them. */
const underWay = new Map<string, Promise<unknown>>();

const join = <Answer>(what: string, begin: () => Promise<Answer>) => {
  const work = underWay.get(what) ?? begin().finally(() => underWay.delete(what));
  underWay.set(what, work);
  return work as Promise<Answer>;
};

/** The attempt stays stored until its outcome is known. */
const sendAttempt = async <Answer>(write: Write<Answer>) => {
  const { key, before = {}, usualTime = 0 } = write;
  const attempt = { id: Math.random(), since: Date.now(), before };
  saveAttempt(key, attempt);
  try {
    const answer = await write.send();
    clearAttempt(key, attempt);
    return answer;
  } catch (error) {
    if (!mayBeDone(error, write)) clearAttempt(key, attempt);
    // The service has answered, so it isn't working on the write any more: one check is enough.
    else if (error.isAnswered) saveAttempt(key, { ...attempt, since: Date.now() - usualTime });
    throw error;
  }
};

/** The outcome of an attempt. "send_again": nobody can tell, and the user wants the write sent again. */
type Outcome<Answer> = { answer: Answer } | 'not_done' | 'send_again';

/** Rejects if the user doesn't want to try again: then the outcome stays unknown. */
const requireConsent = async (
  what: Parameters<AskToTryAgain>[0],
  { key, about }: Write<unknown>,
  options?: ErrorOptions,
) => {
  const isWanted = await join(`${what} ${key}`, () => settings.askToTryAgain(what, about));
  if (!isWanted) throw new UnknownOutcome(undefined, options);
};

/** Checks once. Rejects if the check fails. */
const checkAttempt = async <Answer>(write: Write<Answer>, attempt: Attempt): Promise<Outcome<Answer>> => {
  const { key, findResult } = write;
  // A record that the write should have created may not exist.
  const answer = findResult === 'cannot_tell' ? findResult : await orIfNotFound(findResult(attempt.before), undefined);
  if (answer === undefined) return 'not_done';
  if (answer === 'cannot_tell') {
    await requireConsent('send_again', write);
    return 'send_again';
  }
  clearAttempt(key, attempt);
  return { answer };
};

const CHECK_AGAIN_AFTER_MS = 3000;
/** After the usual time only a check that failed is repeated. */
const RETRY_CHECK_AFTER_MS = 1000;

/** After so many failed checks the user is asked whether to go on. */
const MAX_FAILED_CHECKS = 3;

const pause = (milliseconds: number) => new Promise((goOn) => setTimeout(goOn, milliseconds));

/** Repeats the check until the outcome is known. Before the usual time is over, "not_done" may still change. */
const findOutcome = async <Answer>(write: Write<Answer>, attempt: Attempt): Promise<Outcome<Answer>> => {
  const { key, usualTime = 0 } = write;
  let failedChecks = 0;
  for (;;) {
    const mayStillRun = isRecent(attempt.since, usualTime, Date.now());
    try {
      const outcome = await checkAttempt(write, attempt);
      if (outcome !== 'not_done' || !mayStillRun) return outcome;
      await pause(CHECK_AGAIN_AFTER_MS);
    } catch (error) {
      if (error instanceof DoneWithoutResult) clearAttempt(key, attempt);
      if (error instanceof DoneWithoutResult || isAlreadyExplained(error) || isAbortError(error)) throw error;
      reportError(error);
      failedChecks += 1;
      if (failedChecks % MAX_FAILED_CHECKS === 0) await requireConsent('look_again', write, { cause: error });
      else await pause(mayStillRun ? CHECK_AGAIN_AFTER_MS : RETRY_CHECK_AFTER_MS);
    }
  }
};

const sendAndCheck = async <Answer>(write: Write<Answer>): Promise<Answer> => {
  try {
    return await join(write.key, () => sendAttempt(write));
  } catch (error) {
    const attempt = settings.storage.read()[write.key];
    if (!attempt || !mayBeDone(error, write)) throw error;
    const outcome = await findOutcome(write, attempt);
    if (outcome === 'send_again') return sendAndCheck(write);
    if (outcome !== 'not_done') return outcome.answer;
    // Slow work, or a request on a slow connection, may still arrive: the attempt stays, so that the next press checks again.
    const mayStillArrive = !error.isAnswered && (write.usualTime || error.hasTimedOut);
    if (!mayStillArrive) clearAttempt(write.key, attempt);
    throw error;
  }
};

/**
 * Sends a write that must not be done twice. If its answer is lost, `findResult` checks whether it went through: then this
 * resolves as if the answer had come, otherwise it rejects with the request's error. The next call with the same `key` joins a
 * running request, or checks before it sends another. Each call checks for itself, as the first caller may be gone.
 */
export const writeOnce = async <Answer>(write: Write<Answer>): Promise<Answer> => {
  const unfinished = underWay.has(write.key) ? undefined : settings.storage.read()[write.key];
  const earlier = unfinished ? await findOutcome(write, unfinished) : 'not_done';
  if (earlier === 'not_done' || earlier === 'send_again') return sendAndCheck(write);
  return earlier.answer;
};
