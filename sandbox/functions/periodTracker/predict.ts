import { addDays } from 'date-fns/addDays';
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { formatISO } from 'date-fns/formatISO';
import { parseISO } from 'date-fns/parseISO';
import type { PeriodEntryType } from '@/mini-apps/period-tracker/api/endpoints';

const after = (day: string, days: number) => formatISO(addDays(parseISO(day), days), { representation: 'date' });

const daysBetween = (from: string, to: string) => differenceInCalendarDays(parseISO(to), parseISO(from));

export type Cycle = { lastPeriodStart: string; periodDuration: number; cycleDuration: number };

type PredictedDay = { date: string; type: PeriodEntryType; isPeriodStart?: boolean };

/** Days before the next period. The fertile days are the five before ovulation and the one after it. */
const BEFORE_PERIOD = { ovulation: 14, fertile: [19, 18, 17, 16, 15, 13], pms: [4, 3, 2, 1] };

/** Predicts the next days, if every cycle is like the given one. */
export const predict = (cycle: Cycle, today: string, days: number): PredictedDay[] => {
  const { lastPeriodStart, periodDuration, cycleDuration } = cycle;
  const end = after(today, days);
  const turns = Math.ceil((daysBetween(lastPeriodStart, end) + 20) / cycleDuration);
  const all = Array.from({ length: Math.max(turns, 0) }, (_, turn): PredictedDay[] => {
    const start = after(lastPeriodStart, turn * cycleDuration);
    const before = (back: number) => after(start, -back);
    const period = Array.from({ length: periodDuration }, (_day, index): PredictedDay => {
      return { date: after(start, index), type: 'period', isPeriodStart: index === 0 };
    });
    // The fertile days before the last period are over.
    if (turn === 0) return period;
    return [
      ...BEFORE_PERIOD.fertile.map((back): PredictedDay => ({ date: before(back), type: 'fertile' })),
      { date: before(BEFORE_PERIOD.ovulation), type: 'ovulation' },
      ...BEFORE_PERIOD.pms.map((back): PredictedDay => ({ date: before(back), type: 'pms' })),
      ...period,
    ];
  });
  return all
    .flat()
    .filter(({ date }) => date >= today && date < end)
    .sort((a, b) => (a.date < b.date ? -1 : a.date > b.date ? 1 : 0));
};

const ENOUGH = 3;

/** The average cycle between the logged first days. `undefined` if there are too few. */
export const cycleOf = (firstDays: string[], periodDuration: number): Cycle | undefined => {
  const days = [...new Set(firstDays)].sort();
  const [first, last] = [days[0], days.at(-1)];
  if (days.length < ENOUGH || !first || !last) return undefined;
  const cycleDuration = Math.round(daysBetween(first, last) / (days.length - 1));
  return { lastPeriodStart: last, periodDuration, cycleDuration };
};
