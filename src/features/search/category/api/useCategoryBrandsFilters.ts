import { apiClient } from '@/api/client/apiClient';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { type FiltersOptions, useListingFilters } from '../../listingQueries';
import type { Category } from './listingKeys';

export const useCategoryBrandsFilters = ({ id, isTag }: Category, filters: FiltersQueries, options?: FiltersOptions) =>
  useListingFilters(
    [isTag ? 'category_tag_brands_filters' : 'category_brands_filters', String(id)],
    filters,
    (queries, signal) =>
      isTag
        ? apiClient.get('/api/v3/category_tags/:id/filters', { params: { id }, queries, signal })
        : apiClient.get('/api/v3/shopping_pages/:id/filters', { params: { id }, queries, signal }),
    options,
  );
