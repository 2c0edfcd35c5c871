import type { FiltersResponse } from '@/api/catalogue/filters';

type Read = { isPending: boolean; isFetching: boolean; isError: boolean };
type FiltersRead = Read & { data?: FiltersResponse; isRefetching: boolean };

/** Whether the map is loading, at first or after a move. The last pins stay meanwhile. A failed request ends the loading. */
export const isMapLoading = (results: Read, options: Read) =>
  results.isPending || results.isFetching || (options.isPending && options.isFetching);

/**
 * A map loads its filters twice. The options are those of the whole listing: otherwise a filter without results in the visible
 * part couldn't be removed. The number of results is counted in the visible part.
 */
export const mapFilters = (options: FiltersRead, inSight: FiltersRead) => ({
  searchFilters: { ...options, isRefetching: options.isRefetching || inSight.isFetching },
  totalFilterCount: inSight.isError ? undefined : inSight.data?.meta?.total_count,
});
