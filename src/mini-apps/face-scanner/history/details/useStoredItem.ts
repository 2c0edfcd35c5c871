import { useQuery } from '@tanstack/react-query';
import { accepted } from '@/health/accepted';
import type { HistoryEntry } from '../entries';

/** All that is kept of a result; the history's list has only a part of it. */
export const useStoredItem = <Item>(
  { type, item: { id } }: HistoryEntry,
  read: () => Promise<{ success?: boolean; data: Item }>,
) =>
  useQuery({
    queryKey: ['faceSkinScanner', 'stored', type, id],
    queryFn: async () => (await accepted(read())).data,
    enabled: id !== '',
    gcTime: 0,
  });
