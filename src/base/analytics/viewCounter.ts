import { keyValueStore } from '@/platform/storage/keyValueStore';
import { addOneSignalTag } from './oneSignalTags';
import { quietly } from './quietly';

export const toCount = (stored: string | null) => Number.parseInt(stored ?? '', 10) || 0;

/** Counts up for as long as the app is installed, and tells the push service of every step. */
export const viewCounter = (key: string, tag: string) => () =>
  quietly(async () => {
    const count = String(toCount(await keyValueStore.getItem(key)) + 1);
    await keyValueStore.setItem(key, count);
    addOneSignalTag({ key: tag, value: count });
  });

export const incrementListViewCount = viewCounter('onesignal_list_view_count', 'list_view_count');
