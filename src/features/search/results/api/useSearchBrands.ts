/*
 * Searches brands by text in two forms, a paged list and the part within a map viewport, and reads
 * the filters for the same text. List and map share one endpoint and differ in key and in the
 * place values added to each request.
 */
import { apiClient } from '@/api/client/apiClient';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { listingParts } from '../../category/api/listingKeys';
import { type FiltersOptions, useInSight, useListingFilters, usePagesFromHere } from '../../listingReads';

/** The brands whose packages fit the text and the filters, page by page. */
export const useSearchBrands = (q: string, filters: FiltersQueries) =>
  usePagesFromHere(['search_brands_list', q, ...listingParts(filters)], (place, signal) =>
    apiClient.get('/api/v3/search/products', { queries: { ...filters, q, ...place }, signal }),
  );

/** Those of them that have a branch in sight. */
export const useSearchBrandsMap = (q: string, filters: FiltersQueries, viewport?: string) =>
  useInSight(['search_brands_map', q, ...listingParts(filters)], viewport, (place, signal) =>
    apiClient.get('/api/v3/search/products', { queries: { ...filters, q, ...place }, signal }),
  );

/**
 * The filters go to the hook apart from the key, and it hands back the queries to send. The text
 * is put in last, so it wins over a q among them.
 */
export const useSearchFilters = (q: string, filters: FiltersQueries, options?: FiltersOptions) =>
  useListingFilters(
    ['search_brands_filters', q],
    filters,
    (queries, signal) => apiClient.get('/api/v3/search/filters', { queries: { ...queries, q }, signal }),
    options,
  );
