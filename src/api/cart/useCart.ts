import { useQuery } from '@tanstack/react-query';
import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { requireRecord } from '../requireRecord';
import { cartKey } from './cartKey';

type CartQueries = { device_id?: string; user_location?: string };

/** A cart, read afresh by every screen that shows it and kept by none. */
export const useCart = (id: string, queries: CartQueries, enabled = true) =>
  useQuery({
    queryKey: cartKey(id, queries),
    queryFn: async ({ signal }) => {
      const cart = await requireRecord(
        apiClient.get('/api/v3/carts/:id', { params: { id }, queries, signal }),
        'brands',
      );
      // Nobody pays for what they can't see, nor changes what has no id.
      const isWhole = cart.data.attributes.brands.every(({ packages }) => packages?.every(({ id }) => id));
      if (!isWhole) throw new ApiRequestError({ alias: 'getCart' });
      return cart;
    },
    enabled,
    ...cacheFor(0),
  });
