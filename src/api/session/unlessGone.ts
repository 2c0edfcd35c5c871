import { CalledOff } from '@/platform/errorReports/reportError';

/** People who have used the app in this run, one after the other: who is there now, and who was the last to go for good. */
let present = 0;
let gone = -1;

type Change = { isSamePerson: boolean; isAwaited: boolean };

export const notePerson = ({ isSamePerson, isAwaited }: Change) => {
  if (!isSamePerson) present += 1;
  if (!isAwaited) gone = present - 1;
};

/** What somebody has asked for reaches nobody when another has taken their place: it would be told of the wrong one. */
export const unlessGone = async <Answer>(asked: Promise<Answer>): Promise<Answer> => {
  const asker = present;
  await Promise.allSettled([asked]);
  if (asker <= gone) throw new CalledOff();
  return asked;
};
