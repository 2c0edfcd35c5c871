/*
 * Loads a member's recommendations page by page, once the location lookup has finished, and caches
 * them by member and location.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useUserLocation } from '../session/geolocation';

const CACHE_MS = 300_000;

/** Recommendations for a member. */
export const useProfileRecommendations = (id: number) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  // An `id` of 0 gets the key part "empty_id" and sends no request, as `enabled` needs a positive
  // one.
  return useInfiniteQuery({
    queryKey: ['profile_recommendations', keyPart('id', id || undefined), keyPart('user_location', user_location)],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/profile/:id/recommendations', {
        params: { id },
        queries: { user_location, page },
        signal,
      }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: id > 0 && isFetched,
    ...cacheFor(CACHE_MS),
  });
};
