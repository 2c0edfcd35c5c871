import type { FiltersResponse } from '@/api/catalogue/filters';

type Read = { isPending: boolean; isFetching: boolean; isError: boolean };
type FiltersRead = Read & { data?: FiltersResponse; isRefetching: boolean };

/**
 * A map waits until it knows what is in sight, and again whenever that changes: the last pins stay meanwhile. A refused
 * answer ends the waiting.
 */
export const isMapWaiting = (results: Read, options: Read) =>
  results.isPending || results.isFetching || (options.isPending && options.isFetching);

/**
 * A map asks for its filters twice. What can be chosen covers the whole listing, or a choice without results in sight
 * couldn't be taken back; how many results it would have is counted in sight.
 */
export const mapFilters = (options: FiltersRead, inSight: FiltersRead) => ({
  searchFilters: { ...options, isRefetching: options.isRefetching || inSight.isFetching },
  totalFilterCount: inSight.isError ? undefined : inSight.data?.meta?.total_count,
});
