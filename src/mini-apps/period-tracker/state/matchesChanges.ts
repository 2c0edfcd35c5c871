/** For a lost answer: whether a record holds what was to be changed in it. An empty text may be left out. */
export const matchesChanges = <Changes extends object>(record: Partial<Changes> | undefined, changes: Changes) =>
  record !== undefined &&
  (Object.keys(changes) as (keyof Changes)[]).every((field) => (record[field] ?? '') === (changes[field] ?? ''));
