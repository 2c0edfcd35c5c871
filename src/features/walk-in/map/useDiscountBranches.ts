/*
 * Reads discount branches for a map area, with the user's position when there is one. Area and
 * position are both in the key, so moving the map starts a query of its own.
 */
import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';

const CACHE_MS = 60_000;

/** The branches in the map's visible area that give a discount on bills paid with the app. */
export const useDiscountBranches = (viewport_coordinates: string | undefined) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  // Runs only when the map has given an area and the position lookup has finished, whether or not
  // it found a position.
  return useQuery({
    queryKey: [
      'offline_discount_branch_map',
      keyPart('user_location', user_location),
      keyPart('viewport_coordinates', viewport_coordinates),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/home/discount_branches', { queries: { user_location, viewport_coordinates }, signal }),
    enabled: viewport_coordinates !== undefined && isFetched,
    ...cacheFor(CACHE_MS),
  });
};
