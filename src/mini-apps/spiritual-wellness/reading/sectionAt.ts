/** Where pieces of these lengths begin, one after the other; what isn't drawn has no beginning. */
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

/** So near its beginning the page shows its first section, whatever else can be seen. */
const TOP = 50;
/** So far below the page's edge a section is already the one that is read. */
const AHEAD = 100;

/** The section that somebody reads who has scrolled so far; the one of before, as long as no other begins. */
export const sectionAt = (keys: string[], starts: ReadonlyMap<string, number>, offset: number, current: string) => {
  if (offset < TOP) return keys[0] ?? current;
  return keys.findLast((key) => offset >= (starts.get(key) ?? Number.POSITIVE_INFINITY) - AHEAD) ?? current;
};
