import { storedRecord } from '@/platform/storage/storedRecord';
import { addOneSignalTag } from './oneSignalTags';
import { runSafely } from './runSafely';

/** Returns a function that counts views, stores the count on the phone and sends it to OneSignal as a tag. */
export const createViewCounter = (key: string, tag: string) => {
  const stored = storedRecord(key, 0);
  return () =>
    runSafely(async () => {
      const count = (await stored.read()) + 1;
      if (await stored.write(count)) addOneSignalTag({ key: tag, value: String(count) });
    });
};

export const incrementListViewCount = createViewCounter('onesignal_list_view_count', 'list_view_count');
