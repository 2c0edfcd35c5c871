/*
 * Filters and sorts lists of packages, and describes the filters that a client can offer for them.
 * `applyFilters` turns packages into `Listed` entries, which keep just the matching branches, and
 * `sortListing` orders these, measuring distance to those branches alone. `filtersOf` takes the
 * unfiltered packages instead: its options come from the whole listing, while the price range and
 * the total run `applyFilters` themselves.
 */
import type { FiltersResponse } from '@/api/catalogue/filters';
import type { WithNulls } from '../http/WithNulls';
import { lowestPrice } from '../rules/prices';
import { branchesOf, brandOf, tagOf } from '../world/catalogue/lookup';
import { ratingOf } from '../world/catalogue/ratings';
import type { Branch, Package } from '../world/catalogue/types';
import { type LocalText, text } from '../world/LocalText';
import { districts, stations } from '../world/places';
import { isInside, parseArea } from '../world/position';
import type { World } from '../world/world';
import { branchName } from './cards/branchCard';
import type { View } from './view';

/** What a listing can be filtered and sorted by. Lists are ids, joined by ",". */
export type ListingQueries = {
  sort?: string;
  direction?: string;
  category_tags?: string;
  price_gte?: string;
  price_lte?: string;
  initial_price_gte?: string;
  initial_price_lte?: string;
  location_districts?: string;
  location_public_transit_stations?: string;
  locations?: string;
  rate?: string;
  brand_options?: string;
  viewport_coordinates?: string;
};

/** A package that matches, with its branches that match. */
export type Listed = { pkg: Package; branches: Branch[] };

/** Without a choice, everything matches. */
const chosen = (ids: string | undefined) => {
  // Empty parts must go before `Number`, which would turn them into 0: '3,,5' gives 3 and 5, and
  // an empty string gives an empty set, which means no choice.
  const set = new Set(ids?.split(',').filter(Boolean).map(Number));
  // Null stands for a missing value, such as a branch without a station. It passes while nothing
  // is chosen and fails as soon as something is.
  return (id: number | null) => set.size === 0 || (id !== null && set.has(id));
};

/**
 * Values within one list are alternatives, but the lists add up: with districts 1,2 and station 8,
 * a branch must be in district 1 or 2 and also at station 8.
 */
const placeTest = (queries: ListingQueries) => {
  const area = parseArea(queries.viewport_coordinates);
  const isDistrict = chosen(queries.location_districts);
  const isStation = chosen(queries.location_public_transit_stations);
  const isBranch = chosen(queries.locations);
  // Needed apart from `fits`, because an empty list of branches is ambiguous: the package may have
  // no branches at all, or none that match. Only with a place chosen does it rule the package out.
  const isPlaced = Boolean(
    area || queries.location_districts || queries.location_public_transit_stations || queries.locations,
  );
  const fits = (branch: Branch) =>
    isDistrict(branch.districtId) &&
    isStation(branch.stationId) &&
    isBranch(branch.id) &&
    (!area || isInside(branch, area));
  return { isPlaced, fits };
};

/** The packages that match the filters. Without a branch, a package matches as long as no place is chosen. */
export const applyFilters = (world: World, packages: Package[], queries: ListingQueries): Listed[] => {
  const isTag = chosen(queries.category_tags);
  // Compared with the rating rounded down, so 4.7 counts as 4 stars, and a choice of 5 needs a
  // full 5.
  const isStars = chosen(queries.rate);
  // One shared option is enough for a match. The check for a missing query can't be dropped,
  // because `some` is false for a brand without options, which would then vanish from unfiltered
  // listings.
  const isOption = chosen(queries.brand_options);
  // Both bounds are inclusive, and the defaults let every price from 0 up through.
  const [lowest, highest] = [Number(queries.price_gte ?? 0), Number(queries.price_lte ?? Number.MAX_VALUE)];
  const place = placeTest(queries);
  return packages
    .filter(
      (pkg) =>
        isTag(pkg.tagId) &&
        lowestPrice(pkg) >= lowest &&
        lowestPrice(pkg) <= highest &&
        (!queries.rate || isStars(Math.floor(ratingOf(world, pkg).rating))) &&
        (!queries.brand_options || brandOf(world, pkg).optionIds.some(isOption)),
    )
    .map((pkg) => ({ pkg, branches: branchesOf(world, pkg).filter(place.fits) }))
    .filter(({ branches }) => !place.isPlaced || branches.length > 0);
};

/**
 * The direction is sent to the client as part of the choice. Each `type` needs its own case in
 * `rankOf`, otherwise it falls back to the shop's own order.
 */
const SORTS: { type: string; direction: 'asc' | 'desc'; name: LocalText }[] = [
  { type: 'price', direction: 'asc', name: text('Price', 'ราคา', 'Harga') },
  { type: 'rating', direction: 'desc', name: text('Rating', 'คะแนนรีวิว', 'Rating') },
  { type: 'distance', direction: 'asc', name: text('Distance', 'ระยะทาง', 'Jarak') },
];

const FAR_AWAY = 10_000;

const rankOf = (view: View, sort: string | undefined, { pkg, branches }: Listed) => {
  if (sort === 'price') return lowestPrice(pkg);
  if (sort === 'rating') return ratingOf(view.world, pkg).rating;
  // The nearest matching branch counts. `FAR_AWAY` also gives packages without a branch a finite
  // rank: `Math.min` of nothing is Infinity, and the difference of two of those is NaN, which
  // can't be sorted by.
  if (sort === 'distance') return Math.min(FAR_AWAY, ...branches.map(view.distanceTo));
  // The shop's own order: best sellers first.
  return pkg.topSeller ?? 100;
};

export const sortListing = (view: View, listed: Listed[], { sort, direction }: ListingQueries): Listed[] => {
  // A direction without a `sort` is ignored, so the best sellers can't be turned round by
  // accident. Equal ranks keep the order in which they came.
  const sign = sort && direction === 'desc' ? -1 : 1;
  return listed
    .map((entry) => ({ entry, value: rankOf(view, sort, entry) }))
    .sort((a, b) => sign * (a.value - b.value))
    .map(({ entry }) => entry);
};

const NAMES = {
  sort: text('Sort by', 'เรียงตาม', 'Urutkan'),
  category_tags: text('Category', 'หมวดหมู่', 'Kategori'),
  location_districts: text('Districts', 'เขต', 'Distrik'),
  location_public_transit_stations: text('BTS/MRT stations', 'สถานี BTS/MRT', 'Stasiun BTS/MRT'),
  locations: text('Branches', 'สาขา', 'Cabang'),
  rating: text('Rating', 'คะแนนรีวิว', 'Rating'),
  price_range: text('Price', 'ราคา', 'Harga'),
  brand_options: text('Good to know', 'จุดเด่น', 'Keunggulan'),
};

/**
 * Tests the string and not the number, so '0' gives 0 while a missing or empty value gives null.
 */
const numberOf = (value: string | undefined) => (value ? Number(value) : null);

/**
 * The slider ranges over the prices of all packages that match the other filters. While a price is chosen, the initial range is
 * returned as well.
 */
const priceRangeOf = (world: World, packages: Package[], queries: ListingQueries) => {
  // The price bounds are taken out before filtering; otherwise the slider would shrink to the
  // chosen range and couldn't be widened again.
  const { price_gte, price_lte, initial_price_gte, initial_price_lte, ...rest } = queries;
  const prices = applyFilters(world, packages, rest).map(({ pkg }) => lowestPrice(pkg));
  // Without prices, `Math.min` and `Math.max` would give infinite bounds. `filtersOf` leaves the
  // price filter out instead.
  if (prices.length === 0) return undefined;
  const [lowest, highest] = [Math.min(...prices), Math.max(...prices)];
  // With prices 500, 900 and 2000 and `price_gte` 800, the range is 500 to 2000, the initial range
  // is the same, and the current one is 800 to null. Initial values that the client sends win over
  // the computed ones.
  const isPriced = Boolean(price_gte || price_lte);
  return {
    price_gte: lowest,
    price_lte: highest,
    initial_price_gte: numberOf(initial_price_gte) ?? (isPriced ? lowest : null),
    initial_price_lte: numberOf(initial_price_lte) ?? (isPriced ? highest : null),
    current_price_gte: numberOf(price_gte),
    current_price_lte: numberOf(price_lte),
  };
};

/**
 * The filters of a listing, and how many packages match the current ones. Only options that a package in the listing has are
 * offered. Listings of one brand have no places.
 */
export const filtersOf = (
  view: View,
  packages: Package[],
  queries: ListingQueries,
  { hasPlaces }: { hasPlaces: boolean },
): WithNulls<FiltersResponse> => {
  const { world, text: say } = view;
  // Packages share branches, and the set removes repeats by object identity, so `branchesOf` has
  // to return the catalogue's own objects. The same goes for the tags below.
  const branches = [...new Set(packages.flatMap((pkg) => branchesOf(world, pkg)))];
  const tags = new Set(packages.map((pkg) => tagOf(world, pkg)));
  const priceRange = priceRangeOf(world, packages, queries);
  const optionIds = new Set(packages.flatMap((pkg) => brandOf(world, pkg).optionIds));

  const group = (type: keyof typeof NAMES, items: { id: number; name: string }[]) => ({
    type,
    name: say(NAMES[type]),
    filter_items: items,
  });
  const named = (items: Iterable<{ id: number; name: LocalText }>) =>
    [...items].map(({ id, name }) => ({ id, name: say(name) }));
  // The ids are used to filter the full list of places, so districts and stations appear in the
  // order of that list, not in the order of the packages.
  const districtIds = new Set(branches.map(({ districtId }) => districtId));
  const stationIds = new Set(branches.map(({ stationId }) => stationId));

  // `hasPlaces` decides about more than places: without it the rating and the brand options are
  // missing too, as both belong to the brand view of a listing.
  return {
    filters: {
      sort: {
        type: 'sort',
        name: say(NAMES.sort),
        filter_items: SORTS.map(({ type, direction, name }) => ({ type, direction, name: say(name) })),
      },
      filter_by: {
        category_tags: group('category_tags', named(tags)),
        ...(hasPlaces && {
          location_districts: group('location_districts', named(districts.filter(({ id }) => districtIds.has(id)))),
          location_public_transit_stations: group(
            'location_public_transit_stations',
            named(stations.filter(({ id }) => stationIds.has(id))),
          ),
          locations: group(
            'locations',
            branches.map((branch) => ({ id: branch.id, name: branchName(view, branch) })),
          ),
          rating: group(
            'rating',
            (packages.length > 0 ? [5, 4, 3, 2, 1] : []).map((stars) => ({ id: stars, name: String(stars) })),
          ),
        }),
        ...(priceRange && {
          price_range: { type: 'price_range', name: say(NAMES.price_range), filter_items: priceRange },
        }),
      },
      ...(hasPlaces && {
        brand_options: {
          type: 'brand_options',
          name: say(NAMES.brand_options),
          filter_items: world.catalogue.brandOptions
            .filter(({ id }) => optionIds.has(id))
            .map(({ id, type, name }) => ({ id, type, name: say(name) })),
        },
      }),
    },
    meta: { total_count: applyFilters(world, packages, queries).length },
  };
};
