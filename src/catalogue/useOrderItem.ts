import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { withRecord } from '@/api/withRecord';
import { useReadInFront } from './useReadInFront';

const MINUTE = 60_000;

/** Something bought, by its slug. It also changes while the page is open, and no screen shows what another one read. */
export const useOrderItem = (id: string, isWanted = true) =>
  useQuery({
    queryKey: ['order_item', id],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/order_items/:id', { params: { id }, signal })),
    refetchInterval: MINUTE,
    refetchIntervalInBackground: true,
    ...keptFor(0),
    ...useReadInFront(isWanted),
  });
