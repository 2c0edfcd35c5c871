import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { type Category, listingParts } from './listingKeys';

const FRESH = 60_000;

/** The brands of a category with those of their packages that fit, page by page. */
export const useCategoryBrands = ({ id, isTag }: Category, filters: FiltersQueries) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useInfiniteQuery({
    queryKey: [
      isTag ? 'category_tag_brands_list' : 'category_brands_list',
      String(id),
      ...listingParts(filters),
      keyPart('user_location', user_location),
    ],
    queryFn: ({ pageParam: page, signal }) => {
      const options = { params: { id }, queries: { ...filters, user_location, page }, signal };
      return isTag
        ? apiClient.get('/api/v3/category_tags/:id/brands', options)
        : apiClient.get('/api/v3/shopping_pages/:id/brands', options);
    },
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: isFetched,
    ...keptFor(FRESH),
  });
};
