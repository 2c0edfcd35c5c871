import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';

type Wanted = { q?: string; user_location?: string; brand_id?: number; order_item_id?: number };

/** The branches where a bill can be paid, page by page. */
export const useWalkInBranches = (queries: Wanted, enabled: boolean) =>
  useInfiniteQuery({
    queryKey: [
      'offline_payment_locations',
      keyPart('user_location', queries.user_location),
      keyPart('query', queries.q),
      keyPart('brand_id', queries.brand_id),
      keyPart('order_item_id', queries.order_item_id),
    ],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/offline_payments/locations', { queries: { ...queries, page }, signal }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    ...cacheFor(60_000),
    enabled,
  });
