/** Whether a list item is `null`, or a record that has nothing but its `id` and `type`. */
const isEmpty = (item: unknown) => {
  if (typeof item !== 'object' || Array.isArray(item)) return item === null;
  for (const name in item) if (name !== 'id' && name !== 'type') return false;
  return true;
};

/**
 * For `JSON.parse`: removes `null` fields and empty list items, so that a value the service doesn't know is always missing. Lists
 * with numbers stay as they are, as their items have fixed positions. If all records in `data` are empty, the whole list is
 * removed: an empty list would mean that there are no records.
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
