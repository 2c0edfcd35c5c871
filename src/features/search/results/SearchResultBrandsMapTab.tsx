import { type Ref, useState } from 'react';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { Listing } from '@/catalogue/Listing';
import type { SnapStripRef } from '@/platform/strip/types';
import { BrandsMap } from '../map/BrandsMap';
import { useSearchBrandsFilters, useSearchBrandsMap } from './api/useSearchBrandsList';

type Props = { text: string; filters: ListingFilters; listRef: Ref<SnapStripRef> };

/** The brands whose packages match the search, on a map. */
export const SearchResultBrandsMapTab = ({ text, filters, listRef }: Props) => {
  const [viewport, setViewport] = useState<string>();
  const { filtersQueries, filtersQueriesState } = filters;
  const brands = useSearchBrandsMap(text, filtersQueries, viewport);
  const options = useSearchBrandsFilters(text, filtersQueriesState);
  const inSight = useSearchBrandsFilters(text, filtersQueriesState, {
    viewport_coordinates: viewport,
    enabled: viewport !== undefined,
  });
  return (
    <Listing name="search_list_products_brands_map">
      <BrandsMap
        filters={filters}
        brands={brands}
        options={options}
        inSight={inSight}
        onMove={setViewport}
        listRef={listRef}
        textParam={text}
      />
    </Listing>
  );
};
