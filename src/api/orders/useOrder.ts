import { useQuery } from '@tanstack/react-query';
import { cacheFor } from '../keepPrevious';
import { queryClient } from '../queryClient';
import type { ReadOptions } from '../ReadOptions';
import { fetchOrder } from './ownPayments';
import type { OrderResponse } from './schemas';

/** One order by its slug, read afresh by every screen that shows it and kept by none. */
export const useOrder = (id: string, options: ReadOptions<OrderResponse>) =>
  useQuery({
    queryKey: ['order', id],
    queryFn: ({ signal }) => fetchOrder(id, signal),
    ...cacheFor(0),
    ...options,
  });

/** For all that a member has begun to pay: the app keeps an eye on each order until it is paid. */
export const invalidateOrders = () => queryClient.refetchQueries({ queryKey: ['order'] });
