import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';
import { keptListing } from './keptListing';

/** The branches that fit the text or offer what does, page by page. */
export const useSearchBranches = (q: string) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useInfiniteQuery({
    queryKey: ['search_branches_list', q, keyPart('user_location', user_location)],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/search/branches', { queries: { q, user_location, page }, signal }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: isFetched,
    ...keptListing,
  });
};

/** Those of them that are in sight. */
export const useSearchBranchesMap = (q: string, viewport_coordinates?: string) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: [
      'search_branches_map',
      q,
      keyPart('user_location', user_location),
      keyPart('viewport_coordinates', viewport_coordinates),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/search/branches', { queries: { q, user_location, viewport_coordinates }, signal }),
    enabled: Boolean(viewport_coordinates) && isFetched,
    ...keptListing,
  });
};
