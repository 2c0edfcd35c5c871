import { useQuery } from '@tanstack/react-query';
import { keptFor } from '../keepPrevious';
import type { ReadOptions } from '../ReadOptions';
import { noteOrder } from './begunOrders';
import { orderStateOf } from './orderState';
import { readOrder } from './readOrder';
import type { OrderResponse } from './schemas';

/** How often an order is asked for while its payment is open. */
export const ASK_EVERY = 3000;

/** One order by its slug, read afresh by every screen that shows it and kept by none. */
export const useOrder = (id: string, options: ReadOptions<OrderResponse>) =>
  useQuery({
    queryKey: ['order', id],
    queryFn: async ({ signal }) => noteOrder(id, await readOrder(id, signal)),
    refetchInterval: ({ state }) => orderStateOf(state.data?.data.attributes.status) === 'open' && ASK_EVERY,
    refetchIntervalInBackground: true,
    ...keptFor(0),
    ...options,
  });
