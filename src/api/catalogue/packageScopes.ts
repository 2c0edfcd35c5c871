import { apiClient } from '../client/apiClient';
import type { FiltersResponse, listingFilters } from './filters';
import type { ProductsBrandResponse } from './schemas';

/** How packages are sorted and narrowed; `q` is what was typed. */
export type PackagesChoice = { [Name in keyof typeof listingFilters]?: string } & { q?: string };

type Place = { page: number; user_location?: string };

/** What a list of packages can be narrowed by, and how many fit a choice. */
export type FiltersSource = {
  /** Tells its answers from those of others. */
  key: (string | number)[];
  filters: (queries: PackagesChoice, signal: AbortSignal) => Promise<FiltersResponse>;
};

/** One of the marketplace's lists of packages. Some can't be narrowed. */
export type PackageScope = Pick<FiltersSource, 'key'> &
  Partial<FiltersSource> & {
    list: (queries: PackagesChoice & Place, signal: AbortSignal) => Promise<ProductsBrandResponse>;
  };

type Narrowed = PackageScope & FiltersSource;

/** These lists always want to know what was typed, if only that it was nothing. */
const searched = <Ids, Choice extends PackagesChoice>(params: Ids, choice: Choice, signal: AbortSignal) => ({
  params,
  queries: { ...choice, q: choice.q ?? '' },
  signal,
});

/** All that a brand sells. */
export const brandScope = (brand_id: number): Narrowed => ({
  key: ['search_brand', brand_id],
  list: (...choice) => apiClient.get('/api/v3/search/brand/:brand_id', searched({ brand_id }, ...choice)),
  filters: (...choice) => apiClient.get('/api/v3/search/filters/brand/:brand_id', searched({ brand_id }, ...choice)),
});

/** What a brand sells on one of the shop's pages. */
export const categoryScope = (id: number, brand_id: number): Narrowed => ({
  key: ['category_brand', id, brand_id],
  list: (...choice) =>
    apiClient.get('/api/v3/shopping_pages/:id/brands/:brand_id/packages', searched({ id, brand_id }, ...choice)),
  filters: (...choice) =>
    apiClient.get('/api/v3/shopping_pages/:id/filters/brand/:brand_id', searched({ id, brand_id }, ...choice)),
});

/** What a brand sells under one tag. */
export const tagScope = (id: number, brand_id: number): Narrowed => ({
  key: ['category_tag_brand', id, brand_id],
  list: (...choice) =>
    apiClient.get('/api/v3/category_tags/:id/brands/:brand_id/packages', searched({ id, brand_id }, ...choice)),
  filters: (...choice) =>
    apiClient.get('/api/v3/category_tags/:id/filters/brand/:brand_id', searched({ id, brand_id }, ...choice)),
});

/** What can be had at a branch. */
export const branchScope = (id: number): Narrowed => ({
  key: ['branch', id],
  list: (queries, signal) => apiClient.get('/api/v3/branches/:id/packages', { params: { id }, queries, signal }),
  filters: (queries, signal) =>
    apiClient.get('/api/v3/branches/:id/packages_filters', { params: { id }, queries, signal }),
});

/** A section of a campaign: one list for everybody. */
export const sectionScope = (id: number): PackageScope => ({
  key: ['section', id],
  list: ({ page, user_location }, signal) =>
    apiClient.get('/api/v3/sections/:id/packages', { params: { id }, queries: { page, user_location }, signal }),
});
