import { apiClient } from '../client/apiClient';
import type { FiltersResponse, listingFilters } from './filters';
import type { ProductsBrandResponse } from './schemas';

/** The sort order and filters of a list of packages. `q` is the search text. */
export type PackagesChoice = { [Name in keyof typeof listingFilters]?: string } & { q?: string };

type Place = { page: number; user_location?: string };

/** Loads the filters of a list of packages, and how many packages match a choice. */
export type FiltersSource = {
  /** Identifies the list in query keys. */
  key: (string | number)[];
  filters: (queries: PackagesChoice, signal: AbortSignal) => Promise<FiltersResponse>;
};

/** One of the marketplace's lists of packages. Some have no filters. */
export type PackageScope = Pick<FiltersSource, 'key'> &
  Partial<FiltersSource> & {
    list: (queries: PackagesChoice & Place, signal: AbortSignal) => Promise<ProductsBrandResponse>;
  };

type Narrowed = PackageScope & FiltersSource;

/** These requests need a search text, even if it is empty. */
const searched = <Ids, Choice extends PackagesChoice>(params: Ids, choice: Choice, signal: AbortSignal) => ({
  params,
  queries: { ...choice, q: choice.q ?? '' },
  signal,
});

/** All packages of a brand. */
export const brandScope = (brand_id: number): Narrowed => ({
  key: ['search_brand', brand_id],
  list: (...choice) => apiClient.get('/api/v3/search/brand/:brand_id', searched({ brand_id }, ...choice)),
  filters: (...choice) => apiClient.get('/api/v3/search/filters/brand/:brand_id', searched({ brand_id }, ...choice)),
});

/** The packages of a brand on a shopping page. */
export const categoryScope = (id: number, brand_id: number): Narrowed => ({
  key: ['category_brand', id, brand_id],
  list: (...choice) =>
    apiClient.get('/api/v3/shopping_pages/:id/brands/:brand_id/packages', searched({ id, brand_id }, ...choice)),
  filters: (...choice) =>
    apiClient.get('/api/v3/shopping_pages/:id/filters/brand/:brand_id', searched({ id, brand_id }, ...choice)),
});

/** The packages of a brand with a category tag. */
export const tagScope = (id: number, brand_id: number): Narrowed => ({
  key: ['category_tag_brand', id, brand_id],
  list: (...choice) =>
    apiClient.get('/api/v3/category_tags/:id/brands/:brand_id/packages', searched({ id, brand_id }, ...choice)),
  filters: (...choice) =>
    apiClient.get('/api/v3/category_tags/:id/filters/brand/:brand_id', searched({ id, brand_id }, ...choice)),
});

/** The packages that a branch offers. */
export const branchScope = (id: number): Narrowed => ({
  key: ['branch', id],
  list: (queries, signal) => apiClient.get('/api/v3/branches/:id/packages', { params: { id }, queries, signal }),
  filters: (queries, signal) =>
    apiClient.get('/api/v3/branches/:id/packages_filters', { params: { id }, queries, signal }),
});

/** The packages in a section of a campaign, which can't be filtered. */
export const sectionScope = (id: number): PackageScope => ({
  key: ['section', id],
  list: ({ page, user_location }, signal) =>
    apiClient.get('/api/v3/sections/:id/packages', { params: { id }, queries: { page, user_location }, signal }),
});
