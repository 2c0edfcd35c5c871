import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { keptFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useAuthSession } from '../session/authSession';
import { useUserLocation } from '../session/geolocation';

const FRESH = 60_000;

/** All that a member has bought, the newest first; `order_url` names the order to begin with. */
export const useOrders = (order_url: string) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: person } = useAuthSession();
  return useInfiniteQuery({
    queryKey: [
      'orders',
      'empty_sort',
      keyPart('order_url', order_url || undefined),
      keyPart('user_location', user_location),
    ],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/orders', { queries: { order_url, user_location, page }, signal }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: Boolean(person?.isAuthorized && isFetched),
    ...keptFor(FRESH),
  });
};
