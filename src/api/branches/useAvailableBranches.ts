import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useUserLocation } from '../session/geolocation';

const CACHE_MS = 60_000;

/** Whose branches to list: those of a brand, or those that offer a package. */
export type BranchOwner = { brand: number } | { package: number };

/** The branches of a brand or for a package, the nearest first if the position is known. */
export const useAvailableBranches = (owner: BranchOwner | undefined) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  const isBrand = owner && 'brand' in owner;
  const id = (owner && Object.values(owner)[0]) ?? 0;
  return useInfiniteQuery({
    queryKey: [
      isBrand ? 'brand_branches' : 'product_branches',
      keyPart('id', id || undefined),
      keyPart('user_location', user_location),
    ],
    queryFn: ({ pageParam: page, signal }) => {
      const options = { params: { id }, queries: { user_location, page }, signal };
      return isBrand
        ? apiClient.get('/api/v3/brands/:id/available_branches', options)
        : apiClient.get('/api/v3/packages/:id/available_branches', options);
    },
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: Boolean(owner) && isFetched,
    ...cacheFor(CACHE_MS),
  });
};
