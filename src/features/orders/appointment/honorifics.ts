import { differenceInYears } from 'date-fns/differenceInYears';
import { parseIsoDay } from '@/base/time/days';

const ADULTS = ['Mr.', 'Mrs.', 'Ms.'] as const;
const CHILDREN = ['Master', 'Miss'] as const;

export type Honorific = (typeof ADULTS)[number] | (typeof CHILDREN)[number];

const ADULT_AGE = 15;

const GROWN_UP: Record<string, Honorific> = { Master: 'Mr.', Miss: 'Mrs.' };
const YOUNG: Record<string, Honorific> = { 'Mr.': 'Master', 'Mrs.': 'Miss' };

/** `false` while the birthday is unknown. */
const isChild = (birthdate: string, now: Date) => {
  const date = parseIsoDay(birthdate);
  return date !== undefined && differenceInYears(now, date) < ADULT_AGE;
};

/** The honorifics for a person's age. */
export const honorificsFor = (birthdate: string, now: Date): readonly Honorific[] =>
  isChild(birthdate, now) ? CHILDREN : ADULTS;

/** Replaces an honorific with the one that fits the person's age. */
export const fitHonorific = (honorific: string, birthdate: string, now: Date): string =>
  (isChild(birthdate, now) ? YOUNG : GROWN_UP)[honorific] ?? honorific;
