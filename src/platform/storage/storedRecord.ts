import { reportError } from '../errorReports/reportError';
import { keyValueStore } from './keyValueStore';
import { parseRecord, recordText, type Schema } from './parseRecord';

/**
 * One record that outlives the app's run. Reading never fails: what is missing or can't be used reads as the default.
 * Where the default doesn't tell what a sound record looks like (null, or a list of records), give a schema.
 */
export const storedRecord = <Value>(key: string, fallback: Value, schema?: Schema<Value>) => {
  const isDone = (work: Promise<void>) =>
    work.then(
      () => true,
      (error) => {
        reportError(error, { unless: 'QuotaExceededError' });
        return false;
      },
    );

  return {
    read: async () => parseRecord(await keyValueStore.getItem(key).catch(reportError), fallback, schema),
    /** Whether the phone has kept it: its storage may be full. */
    write: (value: Value) => isDone(keyValueStore.setItem(key, recordText(value))),
    remove: () => isDone(keyValueStore.removeItem(key)),
  };
};
