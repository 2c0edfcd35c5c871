import { useState } from 'react';
import { itemsOf } from '@/api/itemsOf';
import { MapContainer } from '@/device/map/MapContainer';
import { SearchResultBranchesMapList } from '@/device/map/SearchResultBranchesMapList';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranchesMap } from './api/useSearchBranches';

const LIST = 'list_products_branches_map';

/** The branches that have what was searched for, at their places. */
export const BranchMap = ({ text }: { text: string }) => {
  const [viewport, setViewport] = useState<string>();
  const { data, isPending, isFetching } = useSearchBranchesMap(text, viewport);
  const branches = itemsOf([data]);
  useAppsFlyerBranchesListView({ branches });
  return (
    <MapContainer tab="branch">
      <SearchResultBranchesMapList
        data={branches}
        isLoading={isPending || isFetching}
        onChangeMapRegion={setViewport}
        analyticsListId={LIST}
        analyticsListName={LIST}
      />
    </MapContainer>
  );
};
