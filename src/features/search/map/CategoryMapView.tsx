import type { Ref } from 'react';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';
import type { SnapStripRef } from '@/platform/strip/types';
import type { Category } from '../category/api/listingKeys';

export type CategoryMapViewProps = {
  category: Category;
  /** Kept by the page: they are the same in its list. */
  filters: ListingFilters;
  /** The cards, which go back to the first one when the filters change. */
  listRef: Ref<SnapStripRef>;
};

/** A category on the map. */
export const CategoryMapView = (_: CategoryMapViewProps) => <ComingSoonScreen />;
