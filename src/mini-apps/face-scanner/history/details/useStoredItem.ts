import { useQuery } from '@tanstack/react-query';
import { requireSuccess } from '@/mini-app-shared/requireSuccess';
import type { HistoryEntry } from '../entries';

/** Loads all details of a result. The history's list has only some of them. */
export const useStoredItem = <Item>(
  { type, item: { id } }: HistoryEntry,
  fetchItem: () => Promise<{ success?: boolean; data: Item }>,
) =>
  useQuery({
    queryKey: ['faceSkinScanner', 'stored', type, id],
    queryFn: async () => (await requireSuccess(fetchItem())).data,
    enabled: id !== '',
    gcTime: 0,
  });
