import { useEffect, useRef } from 'react';
import type { FiltersResponse } from '@/api/catalogue/filters';
import { useLastDefined } from '@/elements/windows/useLastDefined';
import { createSpotPause, pausePressesHere } from '@/platform/gestures/pressPause';
import type { FiltersChange } from './filtersQuery';
import {
  apply,
  closeGroup,
  confirm,
  dragPrice,
  type FilterGroup,
  type FiltersState,
  type OthersTab,
  type PriceSliderRange,
  pick,
  pickPrice,
  priceRange,
  reset,
  switchBrandOption,
  toggleGroup,
} from './filtersState';
import { othersTabs } from './othersTabs';
import type { ListingFilters } from './useFiltersQueries';

/** How long the price slider must rest before its price is picked and results are counted. */
const SLIDER_DELAY_MS = 300;

const ALL_GROUPS: FilterGroup[] = ['sort', 'category', 'price', 'others'];

/** The query for a listing's filter options, fetched with the pending filters. */
export type FiltersQueryResult = { data?: FiltersResponse; isRefetching: boolean; isError: boolean };

type Options = {
  filters: ListingFilters;
  searchFilters: FiltersQueryResult;
  /** The filter groups of this listing. */
  groups?: FilterGroup[];
  /** Lets the page scroll the bar into place first. If it returns a promise, the group opens after that. */
  onOpenFilter?: () => unknown;
};

/** The state and the handlers of a listing's filter bar and dropdown. */
export const useProductsFiltersHandlers = ({ filters, searchFilters, groups = ALL_GROUPS, onOpenFilter }: Options) => {
  const { state, update, filtersQueriesState } = filters;
  const isOpening = useRef(false);

  // Keep the last options when a request fails.
  const { filters: offered, meta } = useLastDefined(searchFilters.data) ?? {};

  const range = priceRange(state, offered?.filter_by?.price_range?.filter_items);
  const tabs = othersTabs(offered?.filter_by);
  const hasChoices: Record<FilterGroup, boolean> = {
    sort: Boolean(offered?.sort?.filter_items?.length),
    category: Boolean(offered?.filter_by?.category_tags?.filter_items?.length),
    price: Boolean(offered) && range.max > 0,
    others: tabs.length > 0,
  };

  /** Ignores a second tap at the same spot: it would undo the change, or press the card that appears there. */
  const updateOnce = (step: (state: FiltersState) => FiltersState, pauseSpot = pausePressesHere) => {
    pauseSpot();
    update(step);
  };

  const pressGroup = (group: FilterGroup) => {
    if (isOpening.current) return;
    const pauseSpot = createSpotPause();
    const toggle = () => {
      isOpening.current = false;
      updateOnce((now) => toggleGroup(now, group), pauseSpot);
    };
    const scroll = state.group === group ? undefined : onOpenFilter?.();
    if (!(scroll instanceof Promise)) return toggle();
    isOpening.current = true;
    scroll.then(toggle, toggle);
  };

  const { drag } = state;
  useEffect(() => {
    if (!drag) return;
    const rest = setTimeout(() => update(pickPrice), SLIDER_DELAY_MS);
    return () => clearTimeout(rest);
  }, [drag]);

  // A page's list and map share the filters, but not the open group: close it on unmount.
  useEffect(() => () => update((now) => ({ ...closeGroup(now), tab: undefined })), []);

  return {
    queries: filtersQueriesState,
    offered,
    groups: groups.filter((group) => hasChoices[group]),
    group: state.group,
    tabs,
    tab: tabs.find(({ tab }) => tab === state.tab) ?? tabs[0],
    priceRange: range,
    /** How many results the pending filters would give, if known. */
    totalCount: searchFilters.isError ? undefined : meta?.total_count,
    /** The count is loading, or the price slider is still moving. */
    isCounting: searchFilters.isRefetching || drag !== undefined,
    pressGroup,
    pressTab: (tab: OthersTab) => update((now) => ({ ...now, tab })),
    pick: (change: FiltersChange) => update((now) => pick(now, change)),
    apply: (change: FiltersChange) => updateOnce((now) => apply(now, change)),
    switchBrandOption: (id: number) => updateOnce((now) => switchBrandOption(now, id)),
    dragPrice: (next: PriceSliderRange) => update((now) => dragPrice(now, next)),
    confirm: () => updateOnce(confirm),
    reset: () => update(reset),
    close: () => updateOnce(closeGroup),
  };
};

export type ProductsFiltersHandlers = ReturnType<typeof useProductsFiltersHandlers>;
