import { fastRecord } from '@/platform/storage/fastRecord';
import { getHealthUser } from './healthUser';
import type { UserStorageKey } from './userStorageKeys';

/**
 * A user's data from a tool, stored on the phone to be shown at once the next time. Nobody else can read it, and a response that
 * arrives after the user has left isn't stored.
 */
export const userRecord = <Value>(key: UserStorageKey, fallback: Value) => {
  const { read, write } = fastRecord(key, fallback);
  return {
    read: (userId: string) => (userId === getHealthUser() ? read() : fallback),
    write: (userId: string, value: Value) => userId === getHealthUser() && write(value),
  };
};
