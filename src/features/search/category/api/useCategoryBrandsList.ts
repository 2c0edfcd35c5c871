import { apiClient } from '@/api/client/apiClient';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { useListingInSight, useListingPages } from '../../listingQueries';
import { type Category, listingKeyParts } from './listingKeys';

type Place = { page?: number; user_location?: string; viewport_coordinates?: string };

const readerOf =
  ({ id, isTag }: Category, filters: FiltersQueries) =>
  (place: Place, signal: AbortSignal) => {
    const options = { params: { id }, queries: { ...filters, ...place }, signal };
    return isTag
      ? apiClient.get('/api/v3/category_tags/:id/brands', options)
      : apiClient.get('/api/v3/shopping_pages/:id/brands', options);
  };

const keyOf = ({ id, isTag }: Category, filters: FiltersQueries, view: 'list' | 'map') => [
  `${isTag ? 'category_tag' : 'category'}_brands_${view}`,
  String(id),
  ...listingKeyParts(filters),
];

/** The brands of a category with their packages that match the filters, page by page. */
export const useCategoryBrandsList = (category: Category, filters: FiltersQueries) =>
  useListingPages(keyOf(category, filters, 'list'), readerOf(category, filters));

/** The same brands, but only those with a branch in the visible part of the map. */
export const useCategoryBrandsMap = (category: Category, filters: FiltersQueries, viewport: string | undefined) =>
  useListingInSight(keyOf(category, filters, 'map'), viewport, readerOf(category, filters));
