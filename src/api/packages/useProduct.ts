import { skipToken, useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useAuthSession } from '../session/authSession';
import { useUserLocation } from '../session/geolocation';
import { fetchProduct } from './fetchProduct';

const CACHE_MS = 300_000;

type Options = {
  /** Distances from here; then it waits for the position. False: asked at once, without one. */
  isFromHere?: boolean;
};

/** A package with all that its page shows, and a member's own best coupon. Waits until there is an id. */
export const useProduct = (id: number | undefined, { isFromHere = true }: Options = {}) => {
  const { userLocation, isFetched } = useUserLocation();
  const user_location = isFromHere ? userLocation : undefined;
  const { data: person } = useAuthSession();
  return useQuery({
    queryKey: [
      'product',
      String(id),
      keyPart('user_location', user_location),
      person?.isAuthorized ? 'authorized' : 'unauthorized',
    ],
    queryFn: id === undefined ? skipToken : ({ signal }) => fetchProduct(id, { user_location, signal }),
    enabled: isFetched || !isFromHere,
    ...cacheFor(CACHE_MS),
  });
};

/** The whole list of what a package is in short; read at each opening. */
export const useProductPreviews = (id: number, enabled: boolean) =>
  useQuery({
    queryKey: ['product_previews', String(id)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/packages/:id/previews', { params: { id }, signal }),
    enabled,
    staleTime: 0,
    gcTime: CACHE_MS,
  });
