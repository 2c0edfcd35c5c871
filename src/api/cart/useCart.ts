import { useQuery } from '@tanstack/react-query';
import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { keptFor } from '../keepPrevious';
import { withRecord } from '../withRecord';
import { cartKey } from './cartKey';

type Asker = { device_id?: string; user_location?: string };

/** A cart, read afresh by every screen that shows it and kept by none. */
export const useCart = (id: string, queries: Asker, enabled = true) =>
  useQuery({
    queryKey: cartKey(id, queries),
    queryFn: async ({ signal }) => {
      const cart = await withRecord(apiClient.get('/api/v3/carts/:id', { params: { id }, queries, signal }), 'brands');
      // Nobody pays for what they can't see, nor changes what has no id.
      const isWhole = cart.data.attributes.brands.every(({ packages }) => packages?.every(({ id }) => id));
      if (!isWhole) throw new ApiRequestError({ alias: 'getCart' });
      return cart;
    },
    enabled,
    ...keptFor(0),
  });
