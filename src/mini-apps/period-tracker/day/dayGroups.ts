import { parseDateTime } from '@/base/time/parseDateTime';
import type { PeriodEntry } from '../api/endpoints';
import { getTimePeriod } from '../entryDisplay';

type DayGroup = { period: ReturnType<typeof getTimePeriod>; entries: PeriodEntry[] };

const timeOf = ({ createdAt, date }: PeriodEntry) => (parseDateTime(createdAt) ?? parseDateTime(date))?.getTime() ?? 0;

/**
 * Groups a day's entries by the time of day at which they were written, with the predictions first. Entries that were added on a
 * later day come last, so there can be two groups for the morning.
 */
export const dayGroupsOf = (entries: PeriodEntry[]): DayGroup[] => {
  const sorted = [...entries].sort((a, b) => Number(b.isPrediction) - Number(a.isPrediction) || timeOf(a) - timeOf(b));
  const groups: DayGroup[] = [];
  for (const entry of sorted) {
    const period = getTimePeriod(entry);
    const last = groups.at(-1);
    if (last && last.period === period) last.entries.push(entry);
    else groups.push({ period, entries: [entry] });
  }
  return groups;
};
