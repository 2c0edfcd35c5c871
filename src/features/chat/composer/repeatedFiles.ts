import { isRecent } from '@/base/time/isRecent';
import type { LocalFile } from '@/platform/files/types';

/** The same file chosen twice within this time is sent once. */
const SAME_FILE_WITHIN_MS = 5000;

/** Returns a check for files that have just been sent. Their URI can't be compared: it is new each time a file is picked. */
export const createRepeatCheck = () => {
  const times = new Map<string, number>();
  return ({ name, size, mimeType }: LocalFile, now: number) => {
    const key = [name, size, mimeType].join();
    if (isRecent(times.get(key) ?? Number.NaN, SAME_FILE_WITHIN_MS, now)) return true;
    times.set(key, now);
    return false;
  };
};
