import { useSyncExternalStore } from 'react';
import { onForgotten } from '@/api/session/forgetUser';
import { createListeners } from '@/platform/listeners/createListeners';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';

/** What waits for the person: a count that outlives the app, not the person. Every screen that shows it follows. */
export const storedCount = (key: string) => {
  const screens = createListeners<void>();
  const read = () => fastKeyValueStore.getNumber(key) ?? 0;
  const write = (count: number) => {
    if (count > 0) fastKeyValueStore.set(key, count);
    else fastKeyValueStore.delete(key);
    screens.tell();
  };
  onForgotten(() => write(0));

  return {
    read,
    write,
    useCount: () => useSyncExternalStore(screens.add, read, read),
  };
};
