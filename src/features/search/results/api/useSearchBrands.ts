import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { choiceParts, listingParts } from '../../category/api/listingKeys';
import { keptListing } from './keptListing';

/** The brands whose packages fit the text and the filters, page by page. */
export const useSearchBrands = (q: string, filters: FiltersQueries) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useInfiniteQuery({
    queryKey: ['search_brands_list', q, ...listingParts(filters), keyPart('user_location', user_location)],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/search/products', { queries: { ...filters, q, user_location, page }, signal }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: isFetched,
    ...keptListing,
  });
};

/** Those of them that have a branch in sight. */
export const useSearchBrandsMap = (q: string, filters: FiltersQueries, viewport_coordinates?: string) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: [
      'search_brands_map',
      q,
      ...listingParts(filters),
      keyPart('user_location', user_location),
      keyPart('viewport_coordinates', viewport_coordinates),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/search/products', {
        queries: { ...filters, q, user_location, viewport_coordinates },
        signal,
      }),
    enabled: Boolean(viewport_coordinates) && isFetched,
    ...keptListing,
  });
};

type Options = { viewport_coordinates?: string; enabled?: boolean };

/** What the results can be narrowed by, and how many packages fit the pending choice. */
export const useSearchFilters = (
  q: string,
  filters: FiltersQueries,
  { viewport_coordinates, enabled = true }: Options = {},
) =>
  useQuery({
    queryKey: [
      'search_brands_filters',
      q,
      ...choiceParts(filters),
      keyPart('viewport_coordinates', viewport_coordinates),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/search/filters', { queries: { ...filters, q, viewport_coordinates }, signal }),
    enabled,
    ...keptListing,
  });
