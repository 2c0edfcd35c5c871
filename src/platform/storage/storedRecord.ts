import { reportError } from '../errorReports/reportError';
import { keyValueStore } from './keyValueStore';
import { parseRecord, serializeRecord } from './parseRecord';

/** One record that outlives the app's run. Reading never fails: what is missing or can't be used reads as the default. */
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
    /** Whether the phone has kept it: its storage may be full. */
    write: (value: Value) => isDone(keyValueStore.setItem(key, serializeRecord(value))),
    remove: () => isDone(keyValueStore.removeItem(key)),
  };
};
