import { reportError } from '../errorReports/reportError';
import { keyValueStore } from './keyValueStore';
import { parseRecord, serializeRecord } from './parseRecord';

/** A record that is kept when the app is closed. Reading never fails: a missing or invalid record reads as the default. */
export const storedRecord = <Value>(key: string, fallback: Value) => {
  const isDone = (work: Promise<void>) =>
    work.then(
      () => true,
      (error) => {
        reportError(error, { unless: 'QuotaExceededError' });
        return false;
      },
    );

  return {
    read: async () => parseRecord(await keyValueStore.getItem(key).catch(reportError), fallback),
    /** Returns whether the value was saved: the storage may be full. */
    write: (value: Value) => isDone(keyValueStore.setItem(key, serializeRecord(value))),
    remove: () => isDone(keyValueStore.removeItem(key)),
  };
};
