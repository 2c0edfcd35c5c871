import type { PeriodEntry } from '../api/endpoints';
import { getEntryIcon } from '../entryDisplay';

const MAX_COUNT = 9;

/** The emoji of a day's entry. For several entries it is their number, from 2️⃣ to 9️⃣. */
export const markerOf = (entries: Pick<PeriodEntry, 'type'>[]) => {
  const [first, second] = entries;
  if (!first) return undefined;
  return second ? `${Math.min(entries.length, MAX_COUNT)}\uFE0F\u20E3` : getEntryIcon(first.type);
};
