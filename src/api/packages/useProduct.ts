import { skipToken, useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useAuthSession } from '../session/authSession';
import { useUserLocation } from '../session/geolocation';
import { fetchProduct } from './fetchProduct';

const CACHE_MS = 300_000;

type Options = {
  /** `true` adds distances, and waits for the position. `false` loads the package at once. */
  isFromHere?: boolean;
};

/** A package with everything that its page shows. Members also get their own best coupon. Without an id nothing is loaded. */
export const useProduct = (id: number | undefined, { isFromHere = true }: Options = {}) => {
  const { userLocation, isFetched } = useUserLocation();
  const user_location = isFromHere ? userLocation : undefined;
  const { data: session } = useAuthSession();
  return useQuery({
    queryKey: [
      'product',
      String(id),
      keyPart('user_location', user_location),
      session?.isAuthorized ? 'authorized' : 'unauthorized',
    ],
    queryFn: id === undefined ? skipToken : ({ signal }) => fetchProduct(id, { user_location, signal }),
    enabled: isFetched || !isFromHere,
    ...cacheFor(CACHE_MS),
  });
};

/** All lines of a package's "At a glance" list. Loaded again each time the list is opened. */
export const useProductPreviews = (id: number, enabled: boolean) =>
  useQuery({
    queryKey: ['product_previews', String(id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/packages/:id/previews', { params: { id }, signal }),
    enabled,
    staleTime: 0,
    gcTime: CACHE_MS,
  });
