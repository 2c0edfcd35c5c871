/**
 * Returns where each item begins if they follow one another. Items that are `missing`, or come after one that wasn't measured
 * yet, are left out.
 */
export const startsOf = (keys: string[], lengths: ReadonlyMap<string, number>, missing: ReadonlySet<string>) => {
  const starts = new Map<string, number>();
  let next = 0;
  for (const key of keys) {
    const length = lengths.get(key);
    if (length === undefined) break;
    if (!missing.has(key)) starts.set(key, next);
    next += length;
  }
  return starts;
};

/** Up to this scroll offset, the first section is the current one. */
const TOP = 50;
/** A section becomes the current one when its beginning is this close to the top edge. */
const AHEAD = 100;

/** Returns the section that the user is reading at a scroll offset, or `current` if none was measured yet. */
export const sectionAt = (keys: string[], starts: ReadonlyMap<string, number>, offset: number, current: string) => {
  if (offset < TOP) return keys[0] ?? current;
  return keys.findLast((key) => offset >= (starts.get(key) ?? Number.POSITIVE_INFINITY) - AHEAD) ?? current;
};
