import { AbortError } from '@/platform/errorReports/reportError';

/** People who have used the app in this run, one after the other: who is there now, and who was the last to go for good. */
let present = 0;
let gone = -1;

type Change = { isSamePerson: boolean; isDataKept: boolean };

export const recordUserChange = ({ isSamePerson, isDataKept }: Change) => {
  if (!isSamePerson) present += 1;
  if (!isDataKept) gone = present - 1;
};

/** Stands for whoever is there now, in work that asks more than once. */
export const getUserGeneration = () => present;

/**
 * What somebody asks for reaches nobody when another has taken their place, nor is it asked in that one's name: it would be
 * told of the wrong one.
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
