import { parseDateTime } from '@/base/time/parseDateTime';
import type { PeriodEntry } from '../api/endpoints';
import { getTimePeriod } from '../entryDisplay';

type DayGroup = { period: ReturnType<typeof getTimePeriod>; entries: PeriodEntry[] };

const timeOf = ({ createdAt, date }: PeriodEntry) => (parseDateTime(createdAt) ?? parseDateTime(date))?.getTime() ?? 0;

/**
 * In the order in which they were written, predictions first. What was written later, on another day, comes last, so that
 * there can be two mornings.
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
