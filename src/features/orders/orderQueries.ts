import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { fetchOrders } from '@/api/orders/fetchOrders';
import { refetchOrders } from '@/api/orders/useOrder';
import { queryClient } from '@/api/queryClient';
import { requireRecord } from '@/api/requireRecord';
import { useAuthSession } from '@/api/session/authSession';
import { useUserLocation } from '@/api/session/geolocation';
import { MINUTE } from '@/base/time/units';
import { useOnFocus } from '@/elements/visit/useOnFocus';
import { useIsInFront, useVisit } from '@/elements/visit/VisitProvider';
import { reportError } from '@/platform/errorReports/reportError';

/** Query options for purchases, which may change at any time: refetch when the page or the app comes to the front. */
export const useRefetchInFront = (isReady = true) => ({
  enabled: useIsInFront() && isReady,
  staleTime: 0,
  refetchOnWindowFocus: true,
});

/**
 * All orders of a member, the newest first, but beginning with `order_url`. When the user returns, the loaded pages are
 * refetched one by one, and shown as they arrive.
 */
export const useOrders = (order_url: string) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const { data: session } = useAuthSession();
  const visit = useVisit();
  const queryKey = ['orders', keyPart('order_url', order_url || undefined), keyPart('user_location', user_location)];
  const orders = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam: page, signal }) => fetchOrders({ order_url, user_location, page }, signal),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    ...cacheFor(MINUTE),
    ...useRefetchInFront(isFetched && Boolean(session?.isAuthorized)),
    // Overrides the options above: when the user returns, `renew` refetches the pages one by one.
    staleTime: Number.POSITIVE_INFINITY,
  });

  const latestRound = useRef(0);
  const renew = async () => {
    const { data, isFetching } = orders;
    if (!data || isFetching) return;
    const round = ++latestRound.current;
    for (const index of data.pages.keys()) {
      const fresh = await fetchOrders({ order_url, user_location, page: index + 1 }, visit.signal);
      // The user has returned again, which began a new round with the first page.
      if (round !== latestRound.current) return;
      const renewed = (page: typeof fresh, at: number) => (at === index ? fresh : page);
      queryClient.setQueryData<typeof data>(queryKey, (now) => now && { ...now, pages: now.pages.map(renewed) });
    }
  };
  // After a failure the loaded pages stay, and the next return tries again.
  useOnFocus(() => renew().catch(reportError));
  return orders;
};

/** A purchased item, by its slug. Polled, as it can change while its page is open, and not cached for other pages. */
export const useOrderItem = (id: string) =>
  useQuery({
    queryKey: ['order_item', id],
    queryFn: ({ signal }) => {
      // The marketplace may still ask for what was paid seconds ago. Only the payment's own order shows it at once.
      refetchOrders();
      return requireRecord(apiClient.get('/api/v3/order_items/:id', { params: { id }, signal }));
    },
    refetchInterval: MINUTE,
    refetchIntervalInBackground: true,
    ...cacheFor(0),
    ...useRefetchInFront(),
  });

/** A bill that was paid at a branch, by its order's slug. */
export const useOfflineOrderItem = (id: string) =>
  useQuery({
    queryKey: ['offline_order_item', id],
    queryFn: ({ signal }) =>
      requireRecord(apiClient.get('/api/v3/offline_order_items/:id', { params: { id }, signal })),
    enabled: useIsInFront(),
    ...cacheFor(MINUTE),
  });

/** Pictures of the free gift that comes with an item. */
export const useFreebieImages = (url: string, isOpen: boolean) =>
  useQuery({
    queryKey: ['freebie_images', url],
    queryFn: ({ signal }) => apiClient.get('/api/v3/order_items/:url/freebie_images', { params: { url }, signal }),
    enabled: isOpen,
    ...cacheFor(5 * MINUTE),
  });
