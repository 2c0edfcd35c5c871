import type { PeriodEntry } from '../api/endpoints';
import { getEntryIcon } from '../entryDisplay';

/** What was logged or foreseen for each day; examples are nobody's days. */
export const entriesByDay = (entries: PeriodEntry[]) => {
  const days = new Map<string, PeriodEntry[]>();
  for (const entry of entries) {
    if (!entry.isExample) days.set(entry.date, [...(days.get(entry.date) ?? []), entry]);
  }
  return days;
};

const MOST = 9;

/** One entry shows its picture, several their number as a key of a phone, 2️⃣ to 9️⃣. */
export const markerOf = (entries: Pick<PeriodEntry, 'type'>[]) => {
  const [first, second] = entries;
  if (!first) return undefined;
  return second ? `${Math.min(entries.length, MOST)}\uFE0F\u20E3` : getEntryIcon(first.type);
};
