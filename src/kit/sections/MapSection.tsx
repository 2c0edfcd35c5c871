import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { useUserLocation } from '@/api/session/geolocation';
import { MapContainer } from '@/device/map/MapContainer';
import { SearchResultBranchesMapList } from '@/device/map/SearchResultBranchesMapList';

/** Branches of the part of the town that the map shows. */
export const MapSection = () => {
  const [viewport_coordinates, setViewport] = useState('');
  const { userLocation: user_location } = useUserLocation();
  const { data, isFetching } = useQuery({
    queryKey: ['kit', 'map', viewport_coordinates, user_location],
    queryFn: () =>
      apiClient.get('/api/v3/search/branches', { queries: { q: '', viewport_coordinates, user_location } }),
    enabled: viewport_coordinates !== '',
  });
  return (
    <MapContainer tab="branch" style={{ flex: 1 }}>
      <SearchResultBranchesMapList data={data?.data ?? []} isLoading={isFetching} onChangeMapRegion={setViewport} />
    </MapContainer>
  );
};
