import { useQuery } from '@tanstack/react-query';
import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { requireRecord } from '../requireRecord';
import { cartKey } from './cartKey';

type CartQueries = { device_id?: string; user_location?: string };

/** A cart. Each screen that shows it loads it again. */
export const useCart = (id: string, queries: CartQueries, enabled = true) =>
  useQuery({
    queryKey: cartKey(id, queries),
    queryFn: async ({ signal }) => {
      const cart = await requireRecord(
        apiClient.get('/api/v3/carts/:id', { params: { id }, queries, signal }),
        'brands',
      );
      // Users must see everything that they pay for, and a line without an id can't be changed.
      const isWhole = cart.data.attributes.brands.every(({ packages }) => packages?.every(({ id }) => id));
      if (!isWhole) throw new ApiRequestError({ alias: 'getCart' });
      return cart;
    },
    enabled,
    ...cacheFor(0),
  });
