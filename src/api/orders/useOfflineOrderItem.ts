import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams } from '../client/types';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';

type Input = {
  params: EndpointParams<'getOfflineOrderItem'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getOfflineOrderItem'>>;
};

const FRESH = 60_000;

/** A bill that was paid at a branch, by its order's slug. */
export const useOfflineOrderItem = ({ params, queryOptions }: Input) =>
  useQuery({
    queryKey: ['offline_order_item', params.id],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/offline_order_items/:id', { params, signal })),
    ...keptFor(FRESH),
    ...queryOptions,
  });
