import { useQuery } from '@tanstack/react-query';
import { askTwice } from '@/api/askTwice';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { choiceParts, listingParts } from '../../category/api/listingKeys';
import { useInSight, usePagesFromHere } from '../../fromHere';

const FRESH = 60_000;

/** The brands whose packages fit the text and the filters, page by page. */
export const useSearchBrands = (q: string, filters: FiltersQueries) =>
  usePagesFromHere(
    ['search_brands_list', q, ...listingParts(filters)],
    (place, signal) => apiClient.get('/api/v3/search/products', { queries: { ...filters, q, ...place }, signal }),
    askTwice,
  );

/** Those of them that have a branch in sight. */
export const useSearchBrandsMap = (q: string, filters: FiltersQueries, viewport?: string) =>
  useInSight(['search_brands_map', q, ...listingParts(filters)], viewport, (place, signal) =>
    apiClient.get('/api/v3/search/products', { queries: { ...filters, q, ...place }, signal }),
  );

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
    ...askTwice,
    ...keptFor(FRESH),
  });
