import { isRecord } from '../json/isRecord';
import { parseJson } from '../json/parseJson';

/** Whether a value could stand where the default does. A part that is null there can be anything. */
const fits = (value: unknown, model: unknown): boolean => {
  if (model === null || model === undefined) return true;
  if (Array.isArray(model)) return Array.isArray(value);
  if (!isRecord(model)) return typeof value === typeof model;
  return isRecord(value) && Object.entries(model).every(([field, part]) => fits(value[field], part));
};

/**
 * What the phone has kept, or the default: the text may be damaged, or an older version of the app may have kept
 * something else. Fields that the older version didn't know come from the default. Null stands for a missing object.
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
