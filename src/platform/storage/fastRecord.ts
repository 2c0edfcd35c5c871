/*
 * Reads and writes one value under a key. Numbers and booleans are stored as they are, everything
 * else as the text from serializeRecord.
 */
import { reportError } from '../errorReports/reportError';
import { fastKeyValueStore } from './fastKeyValueStore';
import { parseRecord, serializeRecord } from './parseRecord';

const readText = (key: string, fallback: unknown) => {
  // Made into text again, so that parseRecord can treat all types alike: 5 becomes "5" and is
  // parsed back to 5, while a missing value stays undefined and yields the default.
  if (typeof fallback === 'number') return fastKeyValueStore.getNumber(key)?.toString();
  if (typeof fallback === 'boolean') return fastKeyValueStore.getBoolean(key)?.toString();
  return fastKeyValueStore.getString(key);
};

/** Like `storedRecord`, but synchronous. */
export const fastRecord = <Value>(key: string, fallback: Value) => ({
  read: () => parseRecord(readText(key, fallback), fallback),
  /** Returns whether the value was saved: the storage may be full. */
  write: (value: Value) => {
    // Has to match readText, which picks the getter by the type of the default.
    const isPlain = typeof value === 'number' || typeof value === 'boolean';
    try {
      fastKeyValueStore.set(key, isPlain ? value : serializeRecord(value));
      return true;
    } catch (error) {
      reportError(error, { unless: 'QuotaExceededError' });
      return false;
    }
  },
  remove: () => fastKeyValueStore.delete(key),
});
