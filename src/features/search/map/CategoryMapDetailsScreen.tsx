import { type Ref, useState } from 'react';
import { useOneSignalPageValueTrigger } from '@/base/analytics/usePageTriggers';
import { useI18n } from '@/base/texts/useI18n';
import type { FilterGroup } from '@/catalogue/filters/filtersState';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { Listing } from '@/catalogue/Listing';
import type { SnapStripRef } from '@/platform/strip/types';
import type { Category } from '../category/api/listingKeys';
import { useCategoryBrandsFilters } from '../category/api/useCategoryBrandsFilters';
import { useCategoryBrandsMap } from '../category/api/useCategoryBrandsList';
import { CategoryFrame } from '../category/CategoryFrame';
import { BrandsMap } from './BrandsMap';

type CategoryMapViewProps = {
  category: Category;
  /** Owned by the page, as the list has the same filters. */
  filters: ListingFilters;
  /** The strip of cards. It scrolls back to the first one when the filters change. */
  listRef: Ref<SnapStripRef>;
};

/** Without the tags, which can only be chosen in the list. */
const GROUPS: FilterGroup[] = ['sort', 'price', 'others'];

export const CategoryMapDetailsScreen = ({ category, filters, listRef }: CategoryMapViewProps) => {
  const { i18n } = useI18n();
  const [viewport, setViewport] = useState<string>();
  const { filtersQueries, filtersQueriesState } = filters;
  const brands = useCategoryBrandsMap(category, filtersQueries, viewport);
  const options = useCategoryBrandsFilters(category, filtersQueriesState);
  const inSight = useCategoryBrandsFilters(category, filtersQueriesState, {
    viewport_coordinates: viewport,
    enabled: viewport !== undefined,
  });
  useOneSignalPageValueTrigger('category');

  const { name, url } = brands.data?.meta ?? {};
  return (
    <CategoryFrame
      category={category}
      view="map"
      title={brands.isLoading ? i18n.t('texts.loading') : (name ?? ' ')}
      name={brands.data && (name ?? '')}
      slug={url}
    >
      <Listing name="list_products_brands_map">
        <BrandsMap
          filters={filters}
          groups={GROUPS}
          brands={brands}
          options={options}
          inSight={inSight}
          onMove={setViewport}
          listRef={listRef}
          extraProductData={{ category_id: category.id, category_tag: category.isTag }}
        />
      </Listing>
    </CategoryFrame>
  );
};
