import { isRecord } from '../json/isRecord';
import { parseJson } from '../json/parseJson';

/** Whether a value has the same structure as the default. Where the default is null, anything is allowed. */
const fits = (value: unknown, model: unknown): boolean => {
  if (model === null || model === undefined) return true;
  if (Array.isArray(model)) return Array.isArray(value);
  if (!isRecord(model)) return typeof value === typeof model;
  return isRecord(value) && Object.entries(model).every(([field, part]) => fits(value[field], part));
};

/**
 * Parses a stored text. Returns the default if the text is damaged, or if an older version of the app stored something else.
 * Fields that the older version didn't have come from the default. If the default is null, only an object is accepted.
 */
export const parseRecord = <Value>(text: string | null | undefined, fallback: Value): Value => {
  if (text === null || text === undefined) return fallback;
  const value = typeof fallback === 'string' ? text : parseJson(text);
  if (value === undefined) return fallback;
  const whole = isRecord(value) && isRecord(fallback) ? { ...fallback, ...value } : value;
  const isSound = fallback === null ? isRecord(value) : fits(whole, fallback);
  return isSound ? (whole as Value) : fallback;
};

/** A text is kept as it is, everything else as JSON. */
export const serializeRecord = (value: unknown) => (typeof value === 'string' ? value : JSON.stringify(value));
