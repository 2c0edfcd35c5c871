import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { keepPrevious } from '@/api/keepPrevious';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { MapContainer } from '@/device/map/MapContainer';
import { SearchResultBranchesMapList } from '@/device/map/SearchResultBranchesMapList';

/** A map of branches that give discounts on bills. */
export const BranchMapSection = () => {
  const { lang } = useI18n();
  const [viewport_coordinates, setViewport] = useState<string>();
  const { userLocation: user_location, isFetched } = useUserLocation();
  const queries = { viewport_coordinates, user_location };
  const { data, isFetching } = useQuery({
    queryKey: ['kit', 'branch map', lang, queries],
    queryFn: () => apiClient.get('/api/v3/home/discount_branches', { queries }),
    placeholderData: keepPrevious,
    enabled: viewport_coordinates !== undefined && isFetched,
  });
  return (
    <MapContainer tab="branch">
      <SearchResultBranchesMapList
        data={data?.data ?? []}
        isLoading={isFetching}
        onChangeMapRegion={setViewport}
        hasCoupons
      />
    </MapContainer>
  );
};
