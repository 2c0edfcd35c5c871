import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FiltersResponse } from '@/api/catalogue/filters';
import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import { itemsOf } from '@/api/itemsOf';
import type { BrandListing } from '@/catalogue/brands/BrandCardWithProducts';
import { PRODUCTS_FILTERS_MAP_HEIGHT } from '@/catalogue/filters/filterHeights';
import type { FilterGroup } from '@/catalogue/filters/filtersState';
import { BehindDropdown } from '@/catalogue/filters/ModalDropdown';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { BrandsProductsMapList } from '@/device/map/BrandsProductsMapList';
import { MapContainer } from '@/device/map/MapContainer';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { useAppsFlyerBrandsListView } from '@/events/listEvents';
import type { SnapStripRef } from '@/platform/strip/types';
import { isMapLoading, mapFilters } from './mapQueries';

type Read<Data> = { data?: Data; isPending: boolean; isFetching: boolean; isRefetching: boolean; isError: boolean };

type Props = BrandListing & {
  filters: ListingFilters;
  groups?: FilterGroup[];
  /** The brands in the visible part of the map. */
  brands: Read<{ data?: BrandGroupSchema[] }>;
  /** The filters for the whole listing, and those for the visible part of the map. */
  options: Read<FiltersResponse>;
  inSight: Read<FiltersResponse>;
  /** Called with the visible part of the map when the user has moved it. */
  onMove: (viewport: string) => void;
  listRef: Ref<SnapStripRef>;
};

/** A listing's brands on a map, with the filters above it. */
export const BrandsMap = ({ filters, groups, brands, options, inSight, onMove, listRef, ...listing }: Props) => {
  const { top } = useSafeAreaInsets();
  const { searchFilters, totalFilterCount } = mapFilters(options, inSight);
  const handlers = useProductsFiltersHandlers({ filters, searchFilters, groups });
  const data = itemsOf([brands.data]);
  useAppsFlyerBrandsListView({ brands: data });
  return (
    <>
      <BehindDropdown isCovered={handlers.group !== undefined}>
        <MapContainer>
          <ProductsFilters filters={handlers} view="map" style={styles.bar} />
          <BrandsProductsMapList
            {...listing}
            ref={listRef}
            data={data}
            isLoading={isMapLoading(brands, options)}
            onChangeMapRegion={onMove}
          />
        </MapContainer>
      </BehindDropdown>
      <ProductsFiltersDropdown
        filters={handlers}
        totalFilterCount={totalFilterCount}
        style={{ top: top + HEADER_NAVIGATION_MIN_HEIGHT + PRODUCTS_FILTERS_MAP_HEIGHT }}
      />
    </>
  );
};

// Above the gradient at the top of the map.
const styles = StyleSheet.create({ bar: { zIndex: 3 } });
