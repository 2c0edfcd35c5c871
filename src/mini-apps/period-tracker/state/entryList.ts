import type { PeriodEntry } from '../api/endpoints';

const isReal = ({ isPrediction, isExample }: PeriodEntry) => !isPrediction && !isExample;

/** The diary, its calendar and every press on an entry need these three. */
export const isCompleteEntry = ({ id, date, type }: PeriodEntry) => Boolean(id && date && type);

/** A prediction goes where something of its kind was logged on its day. */
export const withoutFulfilledPredictions = (entries: PeriodEntry[]) => {
  const typesOfDay = new Map<string, Set<string>>();
  for (const { date, type } of entries.filter(isReal)) {
    typesOfDay.set(date, (typesOfDay.get(date) ?? new Set()).add(type));
  }
  return entries.filter(({ isPrediction, date, type }) => !isPrediction || !typesOfDay.get(date)?.has(type));
};

/** A prediction, or the new one that the service has put in its place while somebody looked at it. */
export const currentPrediction = (entries: PeriodEntry[], { id, date, type, status }: PeriodEntry) =>
  entries.find((one) => one.id === id) ??
  entries.find((one) => one.isPrediction && one.date === date && one.type === type && one.status === status) ?? { id };

export const withoutExamples = (entries: PeriodEntry[]) => entries.filter(({ isExample }) => !isExample);

/** What was logged or foreseen for each day, the oldest first. */
export const entriesByDay = (entries: PeriodEntry[]) => {
  const days = new Map<string, PeriodEntry[]>();
  for (const entry of entries) days.set(entry.date, [...(days.get(entry.date) ?? []), entry]);
  return new Map([...days].sort(([a], [b]) => (a < b ? -1 : 1)));
};
