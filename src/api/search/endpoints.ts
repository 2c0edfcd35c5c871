import { z } from 'zod';
import { BranchesResponse } from '../branches/schemas';
import { FiltersResponse, listingFilters, packageFilters } from '../catalogue/filters';
import { ProductsBrandResponse, ProductsQueryResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import { SearchSuggestionsQueryResponse, SearchSuggestionsRefreshResponse, SearchSuggestionsResponse } from './schemas';

const page = z.number().optional();
const user_location = z.string().optional();
/** The visible map: south-west, then north-east corner. */
const viewport_coordinates = z.string().optional();

export const searchEndpoints = {
  getSearchSuggestions: { response: SearchSuggestionsResponse },
  getSearchSuggestionsRefresh: { response: SearchSuggestionsRefreshResponse },
  getSearchSuggestionsQuery: {
    queries: { query: z.string() },
    response: SearchSuggestionsQueryResponse,
  },
  getSearchProductsQuery: {
    queries: { q: z.string(), page, ...listingFilters, viewport_coordinates, user_location },
    response: ProductsQueryResponse,
  },
  getSearchBranchesQuery: {
    queries: { q: z.string(), page, viewport_coordinates, user_location },
    response: BranchesResponse,
  },
  getSearchBrandsFiltersQuery: {
    queries: { q: z.string(), ...listingFilters, viewport_coordinates },
    response: FiltersResponse,
  },
  getSearchBrandPackagesQuery: {
    params: { brand_id: z.number() },
    queries: { q: z.string(), page, ...packageFilters, user_location },
    response: ProductsBrandResponse,
  },
  getSearchBrandPackagesFiltersQuery: {
    params: { brand_id: z.number() },
    queries: { q: z.string(), ...packageFilters },
    response: FiltersResponse,
  },
} satisfies EndpointDeclarations;
