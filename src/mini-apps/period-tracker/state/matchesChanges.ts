/** Whether a record has the values of a change whose answer was lost. An empty text may also be missing. */
export const matchesChanges = <Changes extends object>(record: Partial<Changes> | undefined, changes: Changes) =>
  record !== undefined &&
  (Object.keys(changes) as (keyof Changes)[]).every((field) => (record[field] ?? '') === (changes[field] ?? ''));
