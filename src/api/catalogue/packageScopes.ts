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

const searched = <Choice extends PackagesChoice>(choice: Choice) => ({ ...choice, q: choice.q ?? '' });

/** All that a brand sells. */
export const brandScope = (brand_id: number): PackageScope & FiltersSource => ({
  key: ['search_brand', brand_id],
  list: (choice, signal) =>
    apiClient.get('/api/v3/search/brand/:brand_id', { params: { brand_id }, queries: searched(choice), signal }),
  filters: (choice, signal) =>
    apiClient.get('/api/v3/search/filters/brand/:brand_id', {
      params: { brand_id },
      queries: searched(choice),
      signal,
    }),
});

/** What a brand sells on one of the shop's pages. */
export const categoryScope = (id: number, brand_id: number): PackageScope & FiltersSource => ({
  key: ['category_brand', id, brand_id],
  list: (choice, signal) =>
    apiClient.get('/api/v3/shopping_pages/:id/brands/:brand_id/packages', {
      params: { id, brand_id },
      queries: searched(choice),
      signal,
    }),
  filters: (choice, signal) =>
    apiClient.get('/api/v3/shopping_pages/:id/filters/brand/:brand_id', {
      params: { id, brand_id },
      queries: searched(choice),
      signal,
    }),
});

/** What a brand sells under one tag. */
export const tagScope = (id: number, brand_id: number): PackageScope & FiltersSource => ({
  key: ['category_tag_brand', id, brand_id],
  list: (choice, signal) =>
    apiClient.get('/api/v3/category_tags/:id/brands/:brand_id/packages', {
      params: { id, brand_id },
      queries: searched(choice),
      signal,
    }),
  filters: (choice, signal) =>
    apiClient.get('/api/v3/category_tags/:id/filters/brand/:brand_id', {
      params: { id, brand_id },
      queries: searched(choice),
      signal,
    }),
});

/** What can be had at a branch. */
export const branchScope = (id: number): PackageScope & FiltersSource => ({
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
