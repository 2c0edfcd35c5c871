import { useState } from 'react';
import { MapContainer } from '@/device/map/MapContainer';
import { SearchResultBranchesMapList } from '@/device/map/SearchResultBranchesMapList';
import { useAppsFlyerBranchesListView } from '@/events/listEvents';
import { useSearchBranchesMap } from './api/useSearchBranches';

const LIST = 'list_products_branches_map';

/** The branches that have what was searched for, at their places. */
export const BranchMap = ({ text }: { text: string }) => {
  const [viewport, setViewport] = useState<string>();
  const { data, isPending, isFetching } = useSearchBranchesMap(text, viewport);
  useAppsFlyerBranchesListView({ branches: data?.data });
  return (
    <MapContainer tab="branch">
      <SearchResultBranchesMapList
        data={data?.data ?? []}
        isLoading={isPending || isFetching}
        onChangeMapRegion={setViewport}
        analyticsListId={LIST}
        analyticsListName={LIST}
      />
    </MapContainer>
  );
};
