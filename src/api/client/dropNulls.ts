/**
 * For `JSON.parse`: what a service doesn't know is not there, in one form only. Fields that are `null` fall away, and so do
 * such items of lists, but where there are numbers: those have their places.
 */
export const dropNulls = (_key: string, value: unknown) => {
  if (Array.isArray(value)) {
    const isMeasured = value.some((item) => typeof item === 'number');
    return isMeasured || !value.includes(null) ? value : value.filter((item) => item !== null);
  }
  if (typeof value !== 'object' || value === null) return value;
  const fields = value as Record<string, unknown>;
  for (const name in fields) if (fields[name] === null) delete fields[name];
  return fields;
};
