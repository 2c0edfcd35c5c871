import { useQuery } from '@tanstack/react-query';
import { askTwice } from '@/api/askTwice';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { type Category, choiceParts } from './listingKeys';

const FRESH = 60_000;

type Options = {
  /** Counts only what is in sight on a map. */
  viewport_coordinates?: string;
  enabled?: boolean;
};

/** What a category can be narrowed by, and how many packages fit the pending choice. */
export const useCategoryFilters = (
  { id, isTag }: Category,
  filters: FiltersQueries,
  { viewport_coordinates, enabled = true }: Options = {},
) =>
  useQuery({
    queryKey: [
      isTag ? 'category_tag_brands_filters' : 'category_brands_filters',
      String(id),
      ...choiceParts(filters),
      keyPart('viewport_coordinates', viewport_coordinates),
    ],
    queryFn: ({ signal }) => {
      const options = { params: { id }, queries: { ...filters, viewport_coordinates }, signal };
      return isTag
        ? apiClient.get('/api/v3/category_tags/:id/filters', options)
        : apiClient.get('/api/v3/shopping_pages/:id/filters', options);
    },
    enabled,
    ...askTwice,
    ...keptFor(FRESH),
  });
