import { skipToken, useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { cacheFor } from '../keepPrevious';
import { keyPart, keyParts } from '../keyPart';
import { useUserLocation } from '../session/geolocation';
import type { FiltersSource, PackageScope, PackagesChoice } from './packageScopes';

const CACHE_MS = 60_000;

const NARROWING = [
  'q',
  'category_tags',
  'price_gte',
  'price_lte',
  'brand_options',
  'location_districts',
  'location_public_transit_stations',
  'locations',
  'rate',
] as const satisfies (keyof PackagesChoice)[];

/** The packages in a scope that match a choice, page by page. */
export const usePackages = (scope: PackageScope | undefined, choice: PackagesChoice) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useInfiniteQuery({
    queryKey: [
      'packages_list',
      ...(scope?.key ?? []),
      ...keyParts(choice, ['sort', 'direction', ...NARROWING]),
      keyPart('user_location', user_location),
    ],
    queryFn: scope
      ? ({ pageParam: page, signal }) => scope.list({ ...choice, user_location, page }, signal)
      : skipToken,
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: isFetched,
    ...cacheFor(CACHE_MS),
  });
};

/** The filters of a scope, and how many packages match a choice. The sort order isn't part of the key, as it changes neither. */
export const usePackagesFilters = ({ key = [], filters }: Partial<FiltersSource>, choice: PackagesChoice) =>
  useQuery({
    queryKey: ['packages_filters', ...key, ...keyParts(choice, NARROWING)],
    queryFn: filters ? ({ signal }) => filters(choice, signal) : skipToken,
    ...cacheFor(CACHE_MS),
  });
