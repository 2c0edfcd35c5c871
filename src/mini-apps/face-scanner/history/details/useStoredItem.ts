import { useQuery } from '@tanstack/react-query';
import { requireSuccess } from '@/health/requireSuccess';
import type { HistoryEntry } from '../entries';

/** All that is kept of a result; the history's list has only a part of it. */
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
