import { AbortError } from '@/platform/errorReports/reportError';

/** The users of this run of the app are numbered. */
let current = 0;
/** Not always the current one: a member whose session has expired may come back. */
let oldestAllowed = 0;

type Change = { isSamePerson: boolean; isDataKept: boolean };

export const recordUserChange = ({ isSamePerson, isDataKept }: Change) => {
  if (!isSamePerson) current += 1;
  if (!isDataKept) oldestAllowed = current;
};

/** The current user's number, for work that sends several requests. */
export const getUserGeneration = () => current;

/**
 * Rejects with an `AbortError` if another user has taken over, before the request or while it runs: the answer would reach the
 * wrong user. Members whose session has expired still get their answer.
 */
export const rejectIfUserChanged = async <Answer>(
  ask: () => Promise<Answer>,
  generation = current,
): Promise<Answer> => {
  const check = () => {
    if (generation < oldestAllowed) throw new AbortError();
  };
  check();
  return ask().finally(check);
};
