import { apiClient } from '@/api/client/apiClient';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { listingKeyParts } from '../../category/api/listingKeys';
import { type FiltersOptions, useListingFilters, useListingInSight, useListingPages } from '../../listingQueries';

/** The brands whose packages match the text and the filters, page by page. */
export const useSearchBrandsList = (q: string, filters: FiltersQueries) =>
  useListingPages(['search_brands_list', q, ...listingKeyParts(filters)], (place, signal) =>
    apiClient.get('/api/v3/search/products', { queries: { ...filters, q, ...place }, signal }),
  );

/** The same brands, but only those with a branch in the visible part of the map. */
export const useSearchBrandsMap = (q: string, filters: FiltersQueries, viewport?: string) =>
  useListingInSight(['search_brands_map', q, ...listingKeyParts(filters)], viewport, (place, signal) =>
    apiClient.get('/api/v3/search/products', { queries: { ...filters, q, ...place }, signal }),
  );

export const useSearchBrandsFilters = (q: string, filters: FiltersQueries, options?: FiltersOptions) =>
  useListingFilters(
    ['search_brands_filters', q],
    filters,
    (queries, signal) => apiClient.get('/api/v3/search/filters', { queries: { ...queries, q }, signal }),
    options,
  );
