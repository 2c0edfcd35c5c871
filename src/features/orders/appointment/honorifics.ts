import { differenceInYears } from 'date-fns/differenceInYears';
import { parseIsoDay } from '@/base/time/days';

const ADULTS = ['Mr.', 'Mrs.', 'Ms.'] as const;
const CHILDREN = ['Master', 'Miss'] as const;

export type Honorific = (typeof ADULTS)[number] | (typeof CHILDREN)[number];

const ADULT_AGE = 15;

const GROWN_UP: Record<string, Honorific> = { Master: 'Mr.', Miss: 'Mrs.' };
const YOUNG: Record<string, Honorific> = { 'Mr.': 'Master', 'Mrs.': 'Miss' };

/** Nobody is taken for a child before the birthday is known. */
const isChild = (birthdate: string, now: Date) => {
  const date = parseIsoDay(birthdate);
  return date !== undefined && differenceInYears(now, date) < ADULT_AGE;
};

/** How somebody of that age can be addressed. */
export const honorificsFor = (birthdate: string, now: Date): readonly Honorific[] =>
  isChild(birthdate, now) ? CHILDREN : ADULTS;

/** The same person, addressed by their age. */
export const fitHonorific = (honorific: string, birthdate: string, now: Date): string =>
  (isChild(birthdate, now) ? YOUNG : GROWN_UP)[honorific] ?? honorific;
