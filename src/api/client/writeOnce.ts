import { isRecent } from '@/base/time/isRecent';
import { ExpectedError, isCalledOff, reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { orNone } from './orNone';

/** What a record held before a write: how much, or which. */
type Before = { amount?: number; ids?: string[] };

/**
 * Reads the record that a write would have changed: what its answer would have been, or `undefined` if it was not done,
 * as when there is no such record. Fails while that can't be told. "nowhere": no record tells, or nobody knew it before.
 */
type FindDone<Answer> = ((before: Before) => Promise<Answer | 'nowhere' | undefined>) | 'nowhere';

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
export const isLost = (error: unknown): error is ApiRequestError =>
  error instanceof ApiRequestError && (error.status === undefined || error.status >= 500);

/** What a write brings along for the case that its answer is lost. */
export type Lookup<Answer> = {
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
const mayBeDone = (error: unknown, { findDone }: Lookup<unknown>): error is ApiRequestError => {
  if (!isLost(error)) return false;
  const { success }: { success?: unknown } = error.body ?? {};
  return findDone !== 'nowhere' || success !== false;
};

/** Whether the person wants another look, or what may have arrived sent once more. */
export type AskForMore = (what: 'look_again' | 'send_again', about: string) => Promise<boolean>;

/** A write without an answer, and when it was sent. */
type Begun = { since: number; before: Before };

type AllBegun = Record<string, Begun>;

/** What is the app's business, and not that of a client that the sandbox's tests use as well. */
type Help = { askForMore: AskForMore; record: { read: () => AllBegun; write: (all: AllBegun) => unknown } };

let kept: AllBegun = {};

let help: Help = {
  askForMore: async () => false,
  record: { read: () => kept, write: (all) => (kept = all) },
};

/** The phone may end the app at any moment: what was begun outlasts it in the record. */
export const helpWritesWith = (given: Help) => {
  help = given;
};

const PAUSE = 3000;
/** Once it should be done, only a look that failed is followed by another. */
const SHORT_PAUSE = 1000;

/** Who has no line at all is asked after so many looks. */
const MOST_FAILED = 3;

const DAY = 86_400_000;

/** Without `begun` it is known how it ended. */
const note = (wish: string, begun?: Begun) => {
  const { [wish]: _, ...others } = help.record.read();
  const fresh = Object.entries(others).filter(([, { since }]) => isRecent(since, DAY, Date.now()));
  help.record.write({ ...Object.fromEntries(fresh), ...(begun && { [wish]: begun }) });
};

/** What is on its way: a request, or a question about one. */
const underWay = new Map<string, Promise<unknown>>();

const join = <Answer>(what: string, begin: () => Promise<Answer>) => {
  const work = underWay.get(what) ?? begin().finally(() => underWay.delete(what));
  underWay.set(what, work);
  return work as Promise<Answer>;
};

/** The record holds it until its end is known. */
const request = async <Answer>(wish: string, send: () => Promise<Answer>, lookup: Lookup<Answer>) => {
  const { before = {}, usualTime = 0 } = lookup;
  note(wish, { since: Date.now(), before });
  try {
    const answer = await send();
    note(wish);
    return answer;
  } catch (error) {
    if (!mayBeDone(error, lookup)) note(wish);
    else if (error.isAnswered) note(wish, { since: Date.now() - usualTime, before });
    throw error;
  }
};

const lookUp = async <Answer>(wish: string, lookup: Lookup<Answer>, { since, before }: Begun) => {
  const { findDone, about, usualTime = 0 } = lookup;
  const ask = (what: Parameters<AskForMore>[0]) => join(`${what} ${wish}`, () => help.askForMore(what, about));
  for (let failed = 0; ; ) {
    const isLast = !isRecent(since, usualTime, Date.now());
    try {
      // What should have been made may not be there yet.
      const done = findDone === 'nowhere' ? findDone : await orNone(findDone(before), undefined);
      if (done === 'nowhere' && !(await ask('send_again'))) throw new UnknownOutcome();
      if (done !== undefined || isLast) return done;
    } catch (error) {
      if (error instanceof DoneElsewhere) note(wish);
      if (error instanceof DoneElsewhere || isTold(error) || isCalledOff(error)) throw error;
      reportError(error);
      failed += 1;
      if (failed === MOST_FAILED) {
        if (!(await ask('look_again'))) throw new UnknownOutcome(undefined, { cause: error });
        failed = 0;
        continue;
      }
    }
    await new Promise((goOn) => setTimeout(goOn, isLast ? SHORT_PAUSE : PAUSE));
  }
};

/**
 * Sends what must not be done twice. When its answer is lost, the record tells whether it was done: then this ends as with
 * the answer, otherwise as the failure that it is. The same `wish` looks before it writes once more, however often it is
 * pressed. It joins a request that is on its way, but looks for itself: who has wished it first may have gone.
 */
export const writeOnce = async <Answer>(
  wish: string,
  send: () => Promise<Answer>,
  lookup: Lookup<Answer>,
): Promise<Answer> => {
  let failure: ApiRequestError | undefined;
  for (;;) {
    const begun = underWay.has(wish) ? undefined : help.record.read()[wish];
    const done = begun && (await lookUp(wish, lookup, begun));
    if (done === 'nowhere') failure = undefined;
    else if (done !== undefined) {
      note(wish);
      return done;
    }
    if (failure) {
      // Without any answer slow work may still come, and what is on a slow line: the next press looks once more.
      if (failure.isAnswered || !(lookup.usualTime || failure.isOverdue)) note(wish);
      throw failure;
    }
    try {
      return await join(wish, () => request(wish, send, lookup));
    } catch (error) {
      if (!mayBeDone(error, lookup)) throw error;
      failure = error;
    }
  }
};
