import { useQuery } from '@tanstack/react-query';
import { accepted } from '../../accepted';
import { faceSkinScannerApiClient as client } from '../../api/faceSkinScannerApiClient';
import type { HistoryItemType } from '../../api/types';
import type { Stored } from './storedSchemas';

const read = (type: HistoryItemType, id: string, userId: string) => {
  if (type === 'scan') return client.getScan({ scanId: id });
  if (type === 'comparison') return client.getComparison({ comparisonId: id });
  return type === 'baby' ? client.getBaby({ babyId: id }) : client.getTransform(type, { userId, id });
};

/** All that is kept of a result; the history's list has only a part of it. */
export const useStoredItem = <Kind extends HistoryItemType>(type: Kind, id: string, userId: string) =>
  useQuery({
    queryKey: ['faceSkinScanner', 'stored', type, id, userId],
    queryFn: async () => {
      const { data } = await accepted(read(type, id, userId));
      const { storedSchemas } = await import('./storedSchemas');
      return storedSchemas[type].parse(data) as Stored[Kind];
    },
    enabled: id !== '',
    gcTime: 0,
  });
