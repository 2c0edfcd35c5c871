import { useQuery } from '@tanstack/react-query';
import { createStore } from '@/api/createStore';
import { storedRecord } from '@/platform/storage/storedRecord';
import { prependSearch } from './prependSearch';

const stored = storedRecord<string[]>('recent_search', []);

const store = createStore<{ recent_items: string[] }>({
  key: 'recent_search',
  empty: { recent_items: [] },
  restore: async () => ({ recent_items: (await stored.read()).filter((item) => typeof item === 'string') }),
});

/** The latest searches on this phone, no matter who was signed in. */
export const useRecentSearches = () => useQuery(store.query).data?.recent_items ?? [];

export const addRecentSearch = async (text: string) => {
  await store.read();
  const { recent_items } = store.set({ recent_items: prependSearch(store.get().recent_items, text) });
  await stored.write(recent_items);
};

export const clearRecentSearches = () => {
  store.reset();
  return stored.remove();
};
