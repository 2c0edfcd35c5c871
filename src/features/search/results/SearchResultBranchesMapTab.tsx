import { useState } from 'react';
import { itemsOf } from '@/api/itemsOf';
import { Listing } from '@/catalogue/Listing';
import { MapContainer } from '@/device/map/MapContainer';
import { SearchResultBranchesMapList } from '@/device/map/SearchResultBranchesMapList';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranchesMap } from './api/useSearchBranchesList';

export const SearchResultBranchesMapTab = ({ text }: { text: string }) => {
  const [viewport, setViewport] = useState<string>();
  const { data, isPending, isFetching } = useSearchBranchesMap(text, viewport);
  const branches = itemsOf([data]);
  useAppsFlyerBranchesListView({ branches });
  return (
    <MapContainer tab="branch">
      <Listing name="list_products_branches_map">
        <SearchResultBranchesMapList
          data={branches}
          isLoading={isPending || isFetching}
          onChangeMapRegion={setViewport}
        />
      </Listing>
    </MapContainer>
  );
};
