import { AbortError } from '@/platform/errorReports/reportError';

/** The users of this run of the app are numbered. `present` is the current one, `gone` the last one who won't come back. */
let present = 0;
let gone = -1;

type Change = { isSamePerson: boolean; isDataKept: boolean };

export const recordUserChange = ({ isSamePerson, isDataKept }: Change) => {
  if (!isSamePerson) present += 1;
  if (!isDataKept) gone = present - 1;
};

/** The current user's number, for work that sends several requests. */
export const getUserGeneration = () => present;

/**
 * Rejects with an `AbortError` if another user has taken over, before the request or while it runs: the answer would reach the
 * wrong user. Members whose session has expired still get their answer.
 */
export const rejectIfUserChanged = async <Answer>(
  ask: () => Promise<Answer>,
  generation = present,
): Promise<Answer> => {
  const check = () => {
    if (generation <= gone) throw new AbortError();
  };
  check();
  return ask().finally(check);
};
