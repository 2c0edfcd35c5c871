import { fastRecord } from '@/platform/storage/fastRecord';
import { getHealthUser } from './healthUser';
import type { UserStorageKey } from './userStorageKeys';

/**
 * What a tool keeps on the phone of the person who uses it, to show it at once the next time. Nobody else reads it, and an
 * answer that comes when they have gone is not kept.
 */
export const userRecord = <Value>(key: UserStorageKey, fallback: Value) => {
  const { read, write } = fastRecord(key, fallback);
  return {
    read: (userId: string) => (userId === getHealthUser() ? read() : fallback),
    write: (userId: string, value: Value) => userId === getHealthUser() && write(value),
  };
};
