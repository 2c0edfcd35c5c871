import type { PeriodEntry } from '../api/endpoints';
import { getEntryIcon } from '../entryDisplay';

const MAX_COUNT = 9;

/** One entry shows its picture, several their number as a key of a phone, 2️⃣ to 9️⃣. */
export const markerOf = (entries: Pick<PeriodEntry, 'type'>[]) => {
  const [first, second] = entries;
  if (!first) return undefined;
  return second ? `${Math.min(entries.length, MAX_COUNT)}\uFE0F\u20E3` : getEntryIcon(first.type);
};
