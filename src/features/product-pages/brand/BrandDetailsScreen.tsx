import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FiltersSource } from '@/api/catalogue/packageScopes';
import { usePackagesFilters } from '@/api/catalogue/usePackages';
import { apiClient } from '@/api/client/apiClient';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import type { BrandStackParams } from '@/base/routes/params';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import { RequestPermissionLocationModal } from '@/device/permissions/RequestPermissionLocationModal';
import { WhenLoaded } from '@/elements/WhenLoaded';
import { useAppsFlyerListView } from '@/events/listEvents';
import { useTrackBrandView } from '@/events/viewEvents';
import { PlaceFrame } from '../place/PlaceFrame';
import { BrandPage } from './BrandPage';
import { useBrand, useBrandBanners } from './useBrand';

type Props = NativeStackScreenProps<BrandStackParams, 'details'>;

const filtersOf = (id: number): FiltersSource => ({
  key: ['brand_page', id],
  filters: (queries, signal) =>
    apiClient.get('/api/v3/brands/:id/packages_filters', { params: { id }, queries, signal }),
});

export const BrandDetailsScreen = ({ route, navigation }: Props) => {
  const id = Number(route.params.id);
  const filters = useFiltersQueries({
    queryParam: route.params.query,
    onChangeQueries: (query) => navigation.setParams({ query }),
  });
  const brand = useBrand(id, filters.filtersQueries);
  const searchFilters = usePackagesFilters(filtersOf(id), filters.filtersQueriesState);
  const banners = useBrandBanners(id);
  const { data: response, isError, refetch } = brand;
  useTrackBrandView({ response });
  useAppsFlyerListView({ products: response?.data.attributes.packages });
  useOneSignalPageValueTrigger('brand');

  // The page waits for all of its parts: a late one would move the others under the user's finger.
  const isComplete = !searchFilters.isLoading && !banners.isLoading;
  return (
    <>
      <WhenLoaded
        query={{ data: isComplete ? response : undefined, isError, refetch }}
        frame={(waiting) => <PlaceFrame>{waiting}</PlaceFrame>}
      >
        {({ data }) => (
          <BrandPage brand={data} banners={banners.data?.data ?? []} filters={filters} searchFilters={searchFilters} />
        )}
      </WhenLoaded>
      {response && <RequestPermissionLocationModal />}
    </>
  );
};
