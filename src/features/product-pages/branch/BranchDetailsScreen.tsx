import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { branchScope } from '@/api/catalogue/packageScopes';
import { usePackagesFilters } from '@/api/catalogue/usePackages';
import { apiClient } from '@/api/client/apiClient';
import { requireRecord } from '@/api/requireRecord';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import type { BranchStackParams } from '@/base/routes/params';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { usePostHogBranchView } from '@/events/viewEvents';
import { PlaceFrame } from '../place/PlaceFrame';
import { usePlace } from '../place/usePlace';
import { BranchPage } from './BranchPage';

type Props = NativeStackScreenProps<BranchStackParams, 'details'>;

export const BranchDetailsScreen = ({ route, navigation }: Props) => {
  const id = Number(route.params.id);
  const filters = useFiltersQueries({
    queryParam: route.params.query,
    onChangeQueries: (query) => navigation.setParams({ query }),
  });
  const branch = usePlace({
    kind: 'branch',
    id,
    choice: filters.filtersQueries,
    fetchPlace: (queries, signal) =>
      requireRecord(apiClient.get('/api/v3/branches/:id', { params: { id }, queries, signal })),
  });
  const searchFilters = usePackagesFilters(branchScope(id), filters.filtersQueriesState);
  const { data: response, isError, refetch } = branch;
  usePostHogBranchView({ response });
  useOneSignalPageValueTrigger('branch');

  return (
    <>
      <WhenLoaded
        query={{ data: searchFilters.isLoading ? undefined : response, isError, refetch }}
        frame={(waiting) => <PlaceFrame>{waiting}</PlaceFrame>}
      >
        {({ data }) => <BranchPage branch={data} filters={filters} searchFilters={searchFilters} />}
      </WhenLoaded>
      {response && <RequestPermissionLocationModal />}
    </>
  );
};
