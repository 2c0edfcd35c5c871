/** A record that says nothing but which one it is: there is nothing to draw. */
const isEmpty = (item: unknown) => {
  if (typeof item !== 'object' || Array.isArray(item)) return item === null;
  for (const name in item) if (name !== 'id' && name !== 'type') return false;
  return true;
};

/**
 * For `JSON.parse`: what a service doesn't know is not there, in one form only. Fields that are `null` fall away, and so do
 * empty items of lists, but where there are numbers: those have their places. Records that all are empty aren't known, and
 * nobody may read that there are none.
 */
export const dropNulls = (key: string, value: unknown) => {
  if (Array.isArray(value)) {
    const isMeasured = value.some((item) => typeof item === 'number');
    if (isMeasured || !value.some(isEmpty)) return value;
    const known = value.filter((item) => !isEmpty(item));
    return key === 'data' && known.length === 0 ? undefined : known;
  }
  if (typeof value !== 'object' || value === null) return value;
  const fields = value as Record<string, unknown>;
  for (const name in fields) if (fields[name] === null) delete fields[name];
  return fields;
};
