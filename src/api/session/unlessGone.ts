import { CalledOff } from '@/platform/errorReports/reportError';

/** People who have used the app in this run, one after the other: who is there now, and who was the last to go for good. */
let present = 0;
let gone = -1;

type Change = { isSamePerson: boolean; isAwaited: boolean };

export const notePerson = ({ isSamePerson, isAwaited }: Change) => {
  if (!isSamePerson) present += 1;
  if (!isAwaited) gone = present - 1;
};

/** Stands for whoever is there now, in work that asks more than once. */
export const getPresent = () => present;

/**
 * What somebody asks for reaches nobody when another has taken their place, nor is it asked in that one's name: it would be
 * told of the wrong one.
 */
export const unlessGone = async <Answer>(ask: () => Promise<Answer>, asker = present): Promise<Answer> => {
  const check = () => {
    if (asker <= gone) throw new CalledOff();
  };
  check();
  return ask().finally(check);
};
