import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import type { FiltersResponse } from '@/api/catalogue/filters';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { choiceKeyParts } from './category/api/listingKeys';

const CACHE_MS = 60_000;

type FetchListing<Place, Answer> = (place: Place & { user_location?: string }, signal: AbortSignal) => Promise<Answer>;

type Page = { meta?: { next_page?: number } };

/** A listing, page by page. The nearest items come first once the user's position is known. */
export const useListingPages = <Answer extends Page>(key: string[], read: FetchListing<{ page: number }, Answer>) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useInfiniteQuery({
    queryKey: [...key, keyPart('user_location', user_location)],
    queryFn: ({ pageParam: page, signal }) => read({ user_location, page }, signal),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: isFetched,
    ...cacheFor(CACHE_MS),
  });
};

/** The part of a listing that a map shows. Nothing is loaded before the map has reported its visible part. */
export const useListingInSight = <Answer>(
  key: string[],
  viewport_coordinates: string | undefined,
  read: FetchListing<{ viewport_coordinates?: string }, Answer>,
) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: [...key, keyPart('user_location', user_location), keyPart('viewport_coordinates', viewport_coordinates)],
    queryFn: ({ signal }) => read({ user_location, viewport_coordinates }, signal),
    enabled: Boolean(viewport_coordinates) && isFetched,
    ...cacheFor(CACHE_MS),
  });
};

export type FiltersOptions = {
  /** Counts only packages in this part of the map. */
  viewport_coordinates?: string;
  enabled?: boolean;
};

/** The filters of a listing, and how many packages match the choice that isn't applied yet. */
export const useListingFilters = (
  key: string[],
  filters: FiltersQueries,
  read: (queries: FiltersQueries & { viewport_coordinates?: string }, signal: AbortSignal) => Promise<FiltersResponse>,
  { viewport_coordinates, enabled = true }: FiltersOptions = {},
) =>
  useQuery({
    queryKey: [...key, ...choiceKeyParts(filters), keyPart('viewport_coordinates', viewport_coordinates)],
    queryFn: ({ signal }) => read({ ...filters, viewport_coordinates }, signal),
    enabled,
    ...cacheFor(CACHE_MS),
  });
