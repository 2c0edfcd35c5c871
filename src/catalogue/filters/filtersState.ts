import type { FiltersResponse } from '@/api/catalogue/filters';
import {
  changeFiltersQuery,
  type FiltersChange,
  type FiltersQueries,
  parseFiltersQuery,
  toggleId,
} from './filtersQuery';

export type FilterGroup = 'sort' | 'category' | 'price' | 'others';

/** The tabs under "Others", named as the filters that they set. */
export type OthersTab = 'locations' | 'location_districts' | 'location_public_transit_stations' | 'rate';

/** The price slider's ends (`min`, `max`) and its handles (`low`, `high`). */
export type PriceSliderRange = { min: number; max: number; low: number; high: number };

/**
 * A listing's filters. Those in the route are applied; picks in an open group wait for Confirm. A screen may scroll
 * before it writes the route: until then the filters it was asked to write (`asked`) count as applied.
 */
export type FiltersState = {
  /** The route's query string. */
  applied: string;
  /** Query strings that the screen was asked to write to the route and hasn't written yet, the newest last. */
  asked: string[];
  picks: FiltersChange;
  group?: FilterGroup;
  tab?: OthersTab;
  /** The price slider from its first move until the price is picked. */
  drag?: PriceSliderRange;
};

export const startFilters = (applied: string): FiltersState => ({ applied, asked: [], picks: {} });

const wantedText = ({ applied, asked }: FiltersState) => asked.at(-1) ?? applied;

/** The filters that the bar and the open group show: with everything that was asked for or picked. */
export const pendingQueries = (state: FiltersState): FiltersQueries =>
  parseFiltersQuery(changeFiltersQuery(wantedText(state), state.picks));

/** Takes over a changed route. If nobody had asked for this change, the pending ones are dropped. */
export const syncWithRoute = (state: FiltersState, applied: string): FiltersState => {
  const turn = state.asked.indexOf(applied);
  return { ...state, applied, asked: turn < 0 ? [] : state.asked.slice(turn + 1) };
};

const ask = (state: FiltersState, change: FiltersChange): FiltersState => {
  const before = changeFiltersQuery(wantedText(state), {});
  const after = changeFiltersQuery(before, change);
  return after === before ? state : { ...state, asked: [...state.asked, after] };
};

/** Opens a group, or closes it if it is open. Drops picks that weren't confirmed. */
export const toggleGroup = (state: FiltersState, group: FilterGroup): FiltersState => ({
  ...closeGroup(state),
  group: state.group === group ? undefined : group,
});

export const closeGroup = (state: FiltersState): FiltersState => ({
  ...state,
  group: undefined,
  picks: {},
  drag: undefined,
});

export const pick = (state: FiltersState, change: FiltersChange): FiltersState => ({
  ...state,
  picks: { ...state.picks, ...change },
});

/** Applies a choice at once. Other picks keep waiting for Confirm. */
export const apply = (state: FiltersState, change: FiltersChange): FiltersState => {
  const others = Object.entries(state.picks).filter(([key]) => !(key in change));
  return { ...ask(state, change), picks: Object.fromEntries(others) };
};

/** Toggles a brand option. It applies at once, as the badges have no Confirm. */
export const switchBrandOption = (state: FiltersState, id: number): FiltersState =>
  apply(state, { brand_options: toggleId(pendingQueries(state).brand_options, id) });

export const confirm = (state: FiltersState): FiltersState => closeGroup(ask(state, state.picks));

const NO_PRICE = { price_gte: undefined, price_lte: undefined };

const NOTHING: Record<FilterGroup, FiltersChange> = {
  sort: {},
  category: { category_tags: [] },
  price: { ...NO_PRICE, initial_price_gte: undefined, initial_price_lte: undefined },
  others: { locations: [], location_districts: [], location_public_transit_stations: [], rate: [] },
};

/** Clears the open group's filters at once, and keeps the group open. */
export const reset = (state: FiltersState): FiltersState => ({
  ...closeGroup(ask(state, state.group ? NOTHING[state.group] : {})),
  group: state.group,
});

export const dragPrice = (state: FiltersState, drag: PriceSliderRange): FiltersState => ({ ...state, drag });

/** There is no price filter while the handles are at both ends, or both at 0. */
const priceChange = ({ min, max, low, high }: PriceSliderRange): FiltersChange => {
  const isFree = (low === min && high === max) || (low === 0 && high === 0);
  return {
    initial_price_gte: min,
    initial_price_lte: max,
    ...(isFree ? NO_PRICE : { price_gte: low, price_lte: high }),
  };
};

/** Turns the slider's position into a pick, once it has stopped moving. */
export const pickPrice = (state: FiltersState): FiltersState =>
  state.drag ? { ...pick(state, priceChange(state.drag)), drag: undefined } : state;

type OfferedPrices = NonNullable<FiltersResponse['filters']['filter_by']['price_range']>['filter_items'];

const numberOf = (text: string | undefined) => (text && Number.isFinite(Number(text)) ? Number(text) : undefined);

/**
 * The price slider's ends and handles. While a price is chosen the ends stay the same, whatever price range the
 * marketplace offers by now.
 */
export const priceRange = (state: FiltersState, offered?: OfferedPrices): PriceSliderRange => {
  if (state.drag) return state.drag;
  const { price_gte, price_lte, initial_price_gte, initial_price_lte } = pendingQueries(state);
  const isChosen = Boolean(price_gte || price_lte);
  const wasChosen = offered && (offered.current_price_gte !== undefined || offered.current_price_lte !== undefined);
  const end = (chosen: string | undefined, initial?: number, now?: number) =>
    (isChosen ? numberOf(chosen) : undefined) ?? (wasChosen ? initial : undefined) ?? now ?? 0;

  const [low, high] = [numberOf(price_gte), numberOf(price_lte)];
  // Include a chosen price outside the offered range: otherwise it could not be removed.
  const min = Math.min(end(initial_price_gte, offered?.initial_price_gte, offered?.price_gte), low ?? Infinity);
  const max = Math.max(end(initial_price_lte, offered?.initial_price_lte, offered?.price_lte), low ?? 0, high ?? 0);
  return { min, max, low: low ?? min, high: high ?? max };
};
