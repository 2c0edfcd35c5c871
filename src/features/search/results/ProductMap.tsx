import { type Ref, useState } from 'react';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import type { SnapStripRef } from '@/platform/strip/types';
import { BrandsMap } from '../map/BrandsMap';
import { useSearchBrandsMap, useSearchFilters } from './api/useSearchBrands';

const LIST = 'search_list_products_brands_map';

type Props = { text: string; filters: ListingFilters; listRef: Ref<SnapStripRef> };

/** The brands that sell what was searched for, at their places. */
export const ProductMap = ({ text, filters, listRef }: Props) => {
  const [viewport, setViewport] = useState<string>();
  const { filtersQueries, filtersQueriesState } = filters;
  const brands = useSearchBrandsMap(text, filtersQueries, viewport);
  const options = useSearchFilters(text, filtersQueriesState);
  const inSight = useSearchFilters(text, filtersQueriesState, {
    viewport_coordinates: viewport,
    enabled: viewport !== undefined,
  });
  return (
    <BrandsMap
      filters={filters}
      brands={brands}
      options={options}
      inSight={inSight}
      onMove={setViewport}
      listRef={listRef}
      textParam={text}
      analyticsListId={LIST}
      analyticsListName={LIST}
    />
  );
};
