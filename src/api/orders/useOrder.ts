import { useQuery } from '@tanstack/react-query';
import { cacheFor } from '../keepPrevious';
import { queryClient } from '../queryClient';
import type { ReadOptions } from '../ReadOptions';
import { fetchOrder } from './ownPayments';
import type { OrderResponse } from './schemas';

/** An order by its slug. Each screen that shows it loads it again. */
export const useOrder = (id: string, options: ReadOptions<OrderResponse>) =>
  useQuery({
    queryKey: ['order', id],
    queryFn: ({ signal }) => fetchOrder(id, signal),
    ...cacheFor(0),
    ...options,
  });

/** Loads all orders again that the member has begun to pay. The app polls each of them until it is paid. */
export const refetchOrders = () => queryClient.refetchQueries({ queryKey: ['order'] });
