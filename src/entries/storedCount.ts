import { useSyncExternalStore } from 'react';
import { createListeners } from '@/platform/listeners/createListeners';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';

/** A number that is stored on the phone. Every screen that shows it is updated. */
export const storedCount = (key: string) => {
  const screens = createListeners<void>();
  const read = () => fastKeyValueStore.getNumber(key) ?? 0;
  const write = (count: number) => {
    if (count > 0) fastKeyValueStore.set(key, count);
    else fastKeyValueStore.delete(key);
    screens.notify();
  };

  return {
    read,
    write,
    useCount: () => useSyncExternalStore(screens.add, read, read),
  };
};
