import { storedRecord } from '@/platform/storage/storedRecord';
import { addOneSignalTag } from './oneSignalTags';
import { runSafely } from './runSafely';

/** Counts up for as long as the app is installed, and tells the push service of every step. */
export const createViewCounter = (key: string, tag: string) => {
  const stored = storedRecord(key, 0);
  return () =>
    runSafely(async () => {
      const count = (await stored.read()) + 1;
      await stored.write(count);
      addOneSignalTag({ key: tag, value: String(count) });
    });
};

export const incrementListViewCount = createViewCounter('onesignal_list_view_count', 'list_view_count');
