import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';
import { noteOrder } from './begunOrders';
import { orderStateOf } from './orderState';
import type { OrderResponse } from './schemas';

/** How often an order is asked for while its payment is open. */
export const ASK_EVERY = 3000;

/**
 * One order by its slug, read afresh by every screen that shows it and kept by none. Nothing else says that it was paid:
 * people pay in their bank's app or with another phone, and come back by hand, if they ever left.
 */
export const useOrder = (id: string, options: ReadOptions<OrderResponse>) =>
  useQuery({
    queryKey: ['order', id],
    queryFn: async ({ signal }) =>
      noteOrder(id, await withRecord(apiClient.get('/api/v3/orders/:id', { params: { id }, signal }))),
    refetchInterval: ({ state }) => orderStateOf(state.data?.data.attributes.status) === 'open' && ASK_EVERY,
    refetchIntervalInBackground: true,
    ...keptFor(0),
    ...options,
  });
