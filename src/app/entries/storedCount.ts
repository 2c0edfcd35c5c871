import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners/createListeners';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';

/** A count that outlives the app. Every screen that shows it follows when it changes. */
export const storedCount = (key: string) => {
  const screens = createListeners<void>();
  const read = () => fastKeyValueStore.getNumber(key) ?? 0;

  return {
    read,
    write: (count: number) => {
      if (count > 0) fastKeyValueStore.set(key, count);
      else fastKeyValueStore.delete(key);
      screens.tell();
    },
    useCount: () => useSyncExternalStore(screens.add, read, read),
  };
};
