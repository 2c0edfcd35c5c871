import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { useUserLocation } from '@/api/session/geolocation';
import { withRecord } from '@/api/withRecord';

/** The campaigns that run now, for people who are here. */
export const useDiscover = () => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: ['discover', user_location ?? 'empty_user_location'],
    queryFn: ({ signal }) => withRecord(apiClient.get('/api/v3/discover', { queries: { user_location }, signal })),
    enabled: isFetched,
    ...keptFor(60_000),
  });
};
