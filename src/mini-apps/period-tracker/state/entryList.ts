import type { PeriodEntry } from '../api/endpoints';

const isReal = ({ isPrediction, isExample }: PeriodEntry) => !isPrediction && !isExample;

/** Entries without these fields can be neither shown nor opened. */
export const isCompleteEntry = ({ id, date, type }: PeriodEntry) => Boolean(id && date && type);

/** Removes predictions if an entry of the same type was logged for the same day. */
export const withoutFulfilledPredictions = (entries: PeriodEntry[]) => {
  const typesOfDay = new Map<string, Set<string>>();
  for (const { date, type } of entries.filter(isReal)) {
    typesOfDay.set(date, (typesOfDay.get(date) ?? new Set()).add(type));
  }
  return entries.filter(({ isPrediction, date, type }) => !isPrediction || !typesOfDay.get(date)?.has(type));
};

/** Finds a prediction in the latest list, or the one that has replaced it while the user was looking at it. */
export const currentPrediction = (entries: PeriodEntry[], { id, date, type, status }: PeriodEntry) =>
  entries.find((one) => one.id === id) ??
  entries.find((one) => one.isPrediction && one.date === date && one.type === type && one.status === status) ?? { id };

export const withoutExamples = (entries: PeriodEntry[]) => entries.filter(({ isExample }) => !isExample);

/** Groups entries by day, the oldest day first. */
export const entriesByDay = (entries: PeriodEntry[]) => {
  const days = new Map<string, PeriodEntry[]>();
  for (const entry of entries) days.set(entry.date, [...(days.get(entry.date) ?? []), entry]);
  return new Map([...days].sort(([a], [b]) => (a < b ? -1 : 1)));
};
