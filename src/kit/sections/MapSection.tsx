import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { apiClient } from '@/api/client/apiClient';
import { keepPrevious } from '@/api/keepPrevious';
import { useUserLocation } from '@/api/session/geolocation';
import { useI18n } from '@/base/texts/useI18n';
import { PRODUCTS_FILTERS_MAP_HEIGHT } from '@/catalogue/filters/filterHeights';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import { useFiltersQueries } from '@/catalogue/filters/useFiltersQueries';
import { useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { BrandsProductsMapList } from '@/device/map/BrandsProductsMapList';
import { MapContainer } from '@/device/map/MapContainer';
import { PressOutsideProvider } from '@/elements/windows/PressOutside';
import type { SnapStripRef } from '@/platform/strip/types';

/** The brands in the visible part of the map, with the shop's filters. */
export const MapSection = () => {
  const { lang } = useI18n();
  const cards = useRef<SnapStripRef>(null);
  const [viewport, setViewport] = useState<string>();
  const [queryParam, setQueryParam] = useState('');
  const { userLocation: user_location, isFetched } = useUserLocation();
  const choice = useFiltersQueries({
    queryParam,
    onChangeQueries: (query) => {
      setQueryParam(query);
      cards.current?.scrollToIndex(0);
    },
  });
  const area = { q: '', viewport_coordinates: viewport };
  const enabled = viewport !== undefined && isFetched;

  const queries = { ...area, ...choice.filtersQueries, user_location };
  const brands = useQuery({
    queryKey: ['kit', 'map', lang, queries],
    queryFn: () => apiClient.get('/api/v3/search/products', { queries }),
    placeholderData: keepPrevious,
    enabled,
  });
  const pending = { ...area, ...choice.filtersQueriesState };
  const searchFilters = useQuery({
    queryKey: ['kit', 'map filters', lang, pending],
    queryFn: () => apiClient.get('/api/v3/search/filters', { queries: pending }),
    placeholderData: keepPrevious,
    enabled,
  });
  const filters = useProductsFiltersHandlers({ filters: choice, searchFilters });

  return (
    <PressOutsideProvider>
      <MapContainer>
        <ProductsFilters filters={filters} view="map" style={{ zIndex: 3 }} />
        <ProductsFiltersDropdown filters={filters} style={{ top: PRODUCTS_FILTERS_MAP_HEIGHT }} />
        <BrandsProductsMapList
          ref={cards}
          data={brands.data?.data ?? []}
          isLoading={brands.isFetching}
          onChangeMapRegion={setViewport}
        />
      </MapContainer>
    </PressOutsideProvider>
  );
};
