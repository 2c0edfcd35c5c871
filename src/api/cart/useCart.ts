import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { keptFor } from '../keepPrevious';
import { withRecord } from '../withRecord';
import { cartKey } from './cartKey';

type Asker = { device_id?: string; user_location?: string };

/** A cart, read afresh by every screen that shows it and kept by none. */
export const useCart = (id: string, queries: Asker, enabled = true) =>
  useQuery({
    queryKey: cartKey(id, queries),
    queryFn: ({ signal }) =>
      withRecord(apiClient.get('/api/v3/carts/:id', { params: { id }, queries, signal }), 'brands'),
    enabled,
    ...keptFor(0),
  });
