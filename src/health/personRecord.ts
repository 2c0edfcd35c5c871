import { fastRecord } from '@/platform/storage/fastRecord';
import type { Schema } from '@/platform/storage/parseRecord';
import { isHealthUser } from './healthUser';
import type { PersonKey } from './personKeys';

/**
 * What a tool keeps on the phone of the person who uses it, to show it at once the next time. It is gone when they sign
 * out or somebody signs in, and an answer that comes after that is not kept.
 */
export const personRecord = <Value>(key: PersonKey, fallback: Value, schema?: Schema<Value>) => {
  const { read, write, remove } = fastRecord(key, fallback, schema);
  return { read, write: (userId: string, value: Value) => isHealthUser(userId) && write(value), remove };
};
