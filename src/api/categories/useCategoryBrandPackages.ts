import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import type { listingFilters } from '../catalogue/filters';
import { apiClient } from '../client/apiClient';
import { keepPrevious } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useUserLocation } from '../session/geolocation';

const FRESH = 60_000;

type Choice = { [Name in keyof typeof listingFilters]?: string } & { q: string };

/** What one brand sells on one of the shop's pages. */
type Scope = { id: number; brand_id: number };

const partsOf = ({ id, brand_id }: Scope, choice: Choice) => [
  keyPart('id', id),
  keyPart('brand_id', brand_id),
  keyPart('query', choice.q),
  keyPart('brand_options', choice.brand_options),
  keyPart('category_tags', choice.category_tags),
  keyPart('location_districts', choice.location_districts),
  keyPart('location_public_transit_stations', choice.location_public_transit_stations),
  keyPart('locations', choice.locations),
  keyPart('price_gte', choice.price_gte),
  keyPart('price_lte', choice.price_lte),
  keyPart('rate', choice.rate),
];

export const useCategoryBrandPackages = (scope: Scope, choice: Choice) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useInfiniteQuery({
    queryKey: [
      'category_packages_list',
      ...partsOf(scope, choice),
      keyPart('sort', choice.sort),
      keyPart('direction', choice.direction),
      keyPart('user_location', user_location),
    ],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/shopping_pages/:id/brands/:brand_id/packages', {
        params: scope,
        queries: { ...choice, user_location, page },
        signal,
      }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: isFetched,
    placeholderData: keepPrevious,
    staleTime: FRESH,
    gcTime: FRESH,
  });
};

/** What they can be narrowed by, and how many fit the pending choice. */
export const useCategoryBrandPackagesFilters = (scope: Scope, choice: Choice) =>
  useQuery({
    queryKey: ['category_brand_packages_filters', ...partsOf(scope, choice)],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/shopping_pages/:id/filters/brand/:brand_id', { params: scope, queries: choice, signal }),
    placeholderData: keepPrevious,
    staleTime: FRESH,
    gcTime: FRESH,
  });
