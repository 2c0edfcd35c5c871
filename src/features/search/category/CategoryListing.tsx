/*
 * Lays out a category's listing: a header with tags, a sticky filter bar, and the dropdown and tag
 * panel that open over the list. The list itself comes from the caller, whose `children` function
 * receives the finished list props and adds the data. `isExpanded` is shared by the tag strip and
 * the tag panel, so both open and close together. Changes to tags or filters go through
 * `handlers`, and the page is told through `onScrollFirst` when scrolling has to come first.
 */
import { type ReactNode, type RefObject, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PRODUCTS_FILTERS_LIST_HEIGHT } from '@/catalogue/filters/filterHeights';
import type { FilterGroup } from '@/catalogue/filters/filtersState';
import { BehindDropdown } from '@/catalogue/filters/ModalDropdown';
import { ProductsFilters } from '@/catalogue/filters/ProductsFilters';
import { ProductsFiltersDropdown } from '@/catalogue/filters/ProductsFiltersDropdown';
import type { ListingFilters } from '@/catalogue/filters/useFiltersQueries';
import { type FiltersQueryResult, useProductsFiltersHandlers } from '@/catalogue/filters/useProductsFiltersHandlers';
import { Listing } from '@/catalogue/Listing';
import type { StickyBarListProps, StickyBarListRef } from '@/catalogue/StickyBarList';
import { HEADER_NAVIGATION_MIN_HEIGHT } from '@/elements/HeaderNavigation';
import { OptionalPart } from '@/elements/OptionalPart';
import { ProgressiveSections } from '@/elements/ProgressiveSections';
import { pausePressesHere } from '@/platform/gestures/pressPause';
import type { useCategoryHead } from './api/useCategoryHead';
import { CategoriesSelectedBrandsHorizontalList } from './CategoriesSelectedBrandsHorizontalList';
import { SCROLL_TIME_MS } from './scrollTime';
import { TagPanel } from './tags/TagPanel';
import { TagStrip } from './tags/TagStrip';

/** The props that the page passes to each kind of listing. */
export type CategoryListProps = {
  filters: ListingFilters;
  listRef: RefObject<StickyBarListRef | null>;
  /** Called when the page's header has to scroll away before a change can be seen. */
  onScrollFirst: () => void;
};

type Props = CategoryListProps & {
  head: ReturnType<typeof useCategoryHead>;
  searchFilters: FiltersQueryResult;
  /** Shows a loader instead of the listing. */
  isLoading: boolean;
  /** Whether any items match the filters. */
  hasItems: boolean;
  /** Shown above and below the tags. Both scroll away with them. */
  above?: ReactNode;
  below?: ReactNode;
  /** The scroll offset at which the tags begin. */
  tagsTop?: number;
  /**
   * `data` is left out because this component doesn't know the item type; the caller has to add
   * it.
   */
  children: (list: Omit<StickyBarListProps<never>, 'data'>) => ReactNode;
};

/** Without the tags, which are chosen by their chips. */
const GROUPS: FilterGroup[] = ['sort', 'price', 'others'];

/** A category's listing with its tags and the filter bar. */
export const CategoryListing = ({
  filters,
  listRef,
  onScrollFirst,
  head,
  searchFilters,
  isLoading,
  hasItems,
  above,
  below,
  tagsTop = 0,
  children,
}: Props) => {
  const { top } = useSafeAreaInsets();
  const [isExpanded, setExpanded] = useState(false);
  const handlers = useProductsFiltersHandlers({
    filters,
    searchFilters,
    groups: GROUPS,
    // If no list is mounted, or `pinBar` returns a falsy value, this returns undefined without
    // waiting. Otherwise the promise resolves after `SCROLL_TIME_MS`, the same time for which the
    // page pauses presses in `onScrollFirst`.
    onOpenFilter: () => {
      if (!listRef.current?.pinBar()) return;
      onScrollFirst();
      return new Promise((scrolled) => setTimeout(scrolled, SCROLL_TIME_MS));
    },
  });
  const { category_tags } = filters.filtersQueriesState;

  // Presses are paused before the panel closes, so that the closing tap can't also reach what lies
  // beneath it.
  const collapse = () => {
    pausePressesHere();
    setExpanded(false);
  };
  // Opening first scrolls the list to where the tags begin, past the banners if there are any;
  // closing leaves the scroll position alone.
  const toggle = () => {
    if (!isExpanded) {
      onScrollFirst();
      listRef.current?.scrollTo(tagsTop);
      setExpanded(true);
    } else collapse();
  };
  const tags = {
    tags: head.tags,
    chosen: category_tags,
    // `onScrollFirst` must run before the change is applied. It marks the page as needing the long
    // scroll, so a query change that follows waits for `SCROLL_TIME_MS` rather than the short 50
    // ms.
    onChange: (ids: string[]) => {
      onScrollFirst();
      setExpanded(false);
      handlers.apply({ category_tags: ids });
    },
  };
  // Guards both the strip and the panel, so a category without tags has neither.
  const hasTags = head.tags.length > 0;

  // The recommended brands appear only while there are items and no tag is chosen. The content
  // counts as covered while a filter group or the tag panel is open. The dropdown is placed below
  // the safe area, the title bar and the filter bar, less 4 so that it overlaps the bar slightly.
  return (
    <>
      <BehindDropdown isCovered={handlers.group !== undefined || isExpanded}>
        <Listing name="list_products_brand">
          {children({
            HeaderComponent: (
              <ProgressiveSections initialCount={3} areOptional>
                {above}
                {hasTags && (
                  <TagStrip {...tags} isExpanded={isExpanded} onPressMore={toggle} onPressOutside={collapse} />
                )}
                {below}
              </ProgressiveSections>
            ),
            StickyElementComponent: <ProductsFilters hasBadges filters={handlers} variant="tertiary" />,
            ListHeaderComponent:
              hasItems && !category_tags ? (
                <OptionalPart resetKey={head.selectedBrands}>
                  <CategoriesSelectedBrandsHorizontalList brands={head.selectedBrands} />
                </OptionalPart>
              ) : undefined,
            bannersData: head.feedBanners,
            isLoading,
            scrollListRef: listRef,
            variant: 'secondary',
          })}
        </Listing>
      </BehindDropdown>
      <ProductsFiltersDropdown
        filters={handlers}
        style={{ top: top + HEADER_NAVIGATION_MIN_HEIGHT + PRODUCTS_FILTERS_LIST_HEIGHT - 4 }}
      />
      {hasTags && <TagPanel {...tags} isOpen={isExpanded} onClose={collapse} />}
    </>
  );
};
