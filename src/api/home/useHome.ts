import { infiniteQueryOptions, useInfiniteQuery } from '@tanstack/react-query';
import { isRecent } from '@/base/time/isRecent';
import { apiClient } from '../client/apiClient';
import { queryClient } from '../queryClient';

const CACHE_MS = 60_000;

const home = infiniteQueryOptions({
  queryKey: ['home', 'empty_user_location'],
  queryFn: ({ pageParam: page, signal }) => apiClient.get('/api/v3/home', { queries: { page }, signal }),
  initialPageParam: 1,
  getNextPageParam: ({ meta }) => meta?.next_page,
  staleTime: CACHE_MS,
  gcTime: CACHE_MS,
});

/** The home: its layout comes with the first page, its feed with every page. */
export const useHome = () => useInfiniteQuery(home);

/**
 * Loads the first page again if it is old, for the greeting, the banners and the first prices. The rest of the feed, which the
 * user may have scrolled through, stays as it is.
 */
export const refetchHome = async () => {
  const { data, dataUpdatedAt = 0, fetchStatus } = queryClient.getQueryState(home.queryKey) ?? {};
  if (!data || fetchStatus !== 'idle' || isRecent(dataUpdatedAt, CACHE_MS, Date.now())) return;
  const first = await apiClient.get('/api/v3/home', { queries: { page: 1 } });
  // An incomplete answer must not remove what is shown.
  if (!first.data || !first.meta?.app_home_screen?.data) return;
  queryClient.setQueryData(home.queryKey, (known) => known && { ...known, pages: [first, ...known.pages.slice(1)] });
};

/** Loads the home before its screen opens. */
export const prefetchHome = () => queryClient.prefetchInfiniteQuery(home);
