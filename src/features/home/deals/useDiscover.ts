import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { requireRecord } from '@/api/requireRecord';
import { useUserLocation } from '@/api/session/geolocation';

/** The current campaigns for the user's position. */
export const useDiscover = () => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: ['discover', user_location ?? 'empty_user_location'],
    queryFn: ({ signal }) => requireRecord(apiClient.get('/api/v3/discover', { queries: { user_location }, signal })),
    enabled: isFetched,
    ...cacheFor(60_000),
  });
};
