import { useQuery } from '@tanstack/react-query';
import { askTwice } from '@/api/askTwice';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';
import { type Category, listingParts } from './listingKeys';

const FRESH = 60_000;

/** The brands of a category that have a branch in sight; nothing is asked before the map has told what is in sight. */
export const useCategoryBrandsMap = (
  { id, isTag }: Category,
  filters: FiltersQueries,
  viewport_coordinates: string | undefined,
) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: [
      isTag ? 'category_tag_brands_map' : 'category_brands_map',
      String(id),
      ...listingParts(filters),
      keyPart('user_location', user_location),
      keyPart('viewport_coordinates', viewport_coordinates),
    ],
    queryFn: ({ signal }) => {
      const options = { params: { id }, queries: { ...filters, user_location, viewport_coordinates }, signal };
      return isTag
        ? apiClient.get('/api/v3/category_tags/:id/brands', options)
        : apiClient.get('/api/v3/shopping_pages/:id/brands', options);
    },
    enabled: Boolean(viewport_coordinates) && isFetched,
    ...askTwice,
    ...keptFor(FRESH),
  });
};
