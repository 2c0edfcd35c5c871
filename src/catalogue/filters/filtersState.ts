import type { FiltersResponse } from '@/api/catalogue/filters';
import {
  changeFiltersQuery,
  type FiltersChange,
  type FiltersQueries,
  parseFiltersQuery,
  toggleId,
} from './filtersQuery';

export type FilterGroup = 'sort' | 'category' | 'price' | 'others';

/** The lists under "Others", by the key that each of them chooses. */
export type OthersTab = 'locations' | 'location_districts' | 'location_public_transit_stations' | 'rate';

/** The price slider: its ends, and where its handles are. */
export type PriceSliderRange = { min: number; max: number; low: number; high: number };

/**
 * A listing's filters. What the route holds is applied; what is picked in an open group waits for Confirm. A screen may
 * scroll first and write the route a moment later: until then the filters it was asked for count already.
 */
export type FiltersState = {
  /** The route's text. */
  applied: string;
  /** Texts that the screen was asked for and hasn't written yet, the latest at the end. */
  asked: string[];
  picks: FiltersChange;
  group?: FilterGroup;
  tab?: OthersTab;
  /** The slider from its first move until the price is picked. */
  drag?: PriceSliderRange;
};

export const startFilters = (applied: string): FiltersState => ({ applied, asked: [], picks: {} });

const wantedText = ({ applied, asked }: FiltersState) => asked.at(-1) ?? applied;

/** What the bar and the open group show. */
export const pendingQueries = (state: FiltersState): FiltersQueries =>
  parseFiltersQuery(changeFiltersQuery(wantedText(state), state.picks));

/** The route was written: as it was asked, or by somebody else. */
export const syncWithRoute = (state: FiltersState, applied: string): FiltersState => {
  const turn = state.asked.indexOf(applied);
  return { ...state, applied, asked: turn < 0 ? [] : state.asked.slice(turn + 1) };
};

const ask = (state: FiltersState, change: FiltersChange): FiltersState => {
  const before = changeFiltersQuery(wantedText(state), {});
  const after = changeFiltersQuery(before, change);
  return after === before ? state : { ...state, asked: [...state.asked, after] };
};

/** Opens a group, or closes the one that is open. What wasn't confirmed is given up. */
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

/** Applies a choice at once. Other picks go on waiting. */
export const apply = (state: FiltersState, change: FiltersChange): FiltersState => {
  const others = Object.entries(state.picks).filter(([key]) => !(key in change));
  return { ...ask(state, change), picks: Object.fromEntries(others) };
};

/** The badges have no Confirm. */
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

/** Takes the open group's filters away at once, and leaves it open. */
export const reset = (state: FiltersState): FiltersState => ({
  ...closeGroup(ask(state, state.group ? NOTHING[state.group] : {})),
  group: state.group,
});

export const dragPrice = (state: FiltersState, drag: PriceSliderRange): FiltersState => ({ ...state, drag });

/** Handles that stand on both ends choose no price; neither do two that stand on 0. */
const priceChange = ({ min, max, low, high }: PriceSliderRange): FiltersChange => {
  const isFree = (low === min && high === max) || (low === 0 && high === 0);
  return {
    initial_price_gte: min,
    initial_price_lte: max,
    ...(isFree ? NO_PRICE : { price_gte: low, price_lte: high }),
  };
};

/** The slider came to rest. */
export const pickPrice = (state: FiltersState): FiltersState =>
  state.drag ? { ...pick(state, priceChange(state.drag)), drag: undefined } : state;

type OfferedPrices = NonNullable<FiltersResponse['filters']['filter_by']['price_range']>['filter_items'];

const numberOf = (text: string | undefined) => (text && Number.isFinite(Number(text)) ? Number(text) : undefined);

/**
 * Where the slider stands. While a price is chosen its ends stay those between which it was chosen, whatever the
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
  // The slider reaches to a chosen price even when nothing is offered there: it must be possible to take it away.
  const min = Math.min(end(initial_price_gte, offered?.initial_price_gte, offered?.price_gte), low ?? Infinity);
  const max = Math.max(end(initial_price_lte, offered?.initial_price_lte, offered?.price_lte), low ?? 0, high ?? 0);
  return { min, max, low: low ?? min, high: high ?? max };
};
