/*
 * Shows a coming-soon placeholder and uses none of its props, which have the same shape as those
 * that `CategoryDetailsScreen` passes to its list views.
 */
import type { Ref } from 'react';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import type { StickyBarListRef } from '@/catalogue/StickyBarList';
import { ComingSoonScreen } from '@/elements/placeholders/ComingSoonScreen';
import type { Category } from './api/listingKeys';

type Props = {
  category: Category;
  filters: ListingFilters;
  listRef: Ref<StickyBarListRef>;
  onScrollFirst: () => void;
};

export const CategoryListView = (_: Props) => <ComingSoonScreen />;
