import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { requireRecord } from '@/api/requireRecord';
import { useUserLocation } from '@/api/session/geolocation';

type Wanted = { location_id?: number; brand_id?: number; order_item_id?: number };

const RETRY_AFTER_MS = 3000;

/** The branch `location_id`, or else the nearest one. Retries until it has loaded, as users must see where they pay. */
export const useBranch = ({ location_id, brand_id, order_item_id }: Wanted, enabled: boolean) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const queries = { user_location, location_id, brand_id, order_item_id };
  return useQuery({
    queryKey: [
      'offline_payment_location',
      keyPart('user_location', user_location),
      keyPart('location_id', location_id),
      keyPart('brand_id', brand_id),
      keyPart('order_item_id', order_item_id),
    ],
    queryFn: ({ signal }) =>
      requireRecord(apiClient.get('/api/v3/offline_payments/locations/nearest', { queries, signal })),
    enabled: enabled && isFetched,
    refetchInterval: ({ state }) => state.status === 'error' && RETRY_AFTER_MS,
    ...cacheFor(60_000),
  });
};
