/*
 * Turns a loosely shaped deal from the service into a `SalonDeal` with fixed names and types.
 * `find` picks the first field name that was sent, then `toNumber` or `toText` converts the value,
 * giving `undefined` for what can't be read. The prices are settled before the discount, which may
 * have to be calculated from them.
 */
import { isRecord } from '@/platform/json/isRecord';
import type { Position } from '@/platform/position/types';

type Hours = { open?: string; close?: string; closed?: boolean };

export type SalonDeal = {
  /** Only used in the log. */
  id: string;
  /** Sent back in `excludedIds` to get another salon, so it keeps the type in which it came. */
  salonId: string | number | undefined;
  /**
   * "Salon" if the service sends no name.
   */
  name: string;
  address: string;
  /** In kilometres, as calculated by the service. */
  distance: number | undefined;
  /**
   * Either complete or `undefined`, never just one of the two numbers.
   */
  coordinates: Position | undefined;
  originalPrice: number | undefined;
  /**
   * Equal to `originalPrice` if the service sends no other price.
   */
  discountedPrice: number | undefined;
  /** In percent. */
  discount: number | undefined;
  rating: number | undefined;
  reviewCount: number | undefined;
  purchaseCount: number | undefined;
  /** "10:00 - 20:00". */
  openingHours: string | undefined;
  /**
   * `undefined` means unknown, which differs from closed.
   */
  isOpen: boolean | undefined;
  fullOpeningHours: Record<string, Hours> | undefined;
  categories: string[];
};

type Sent = Record<string, unknown>;

/** Returns the first of these fields that the service has sent. */
const find = (sent: Sent, ...names: string[]) => names.map((name) => sent[name]).find((value) => value !== undefined);

/**
 * The type is checked first because `Number(null)` and `Number([])` are 0, which would pass for a
 * real price. Text such as "850" becomes 850; "north" and infinite values become `undefined`.
 */
export const toNumber = (value: unknown) => {
  const number = ['string', 'number', 'boolean'].includes(typeof value) ? Number(value) : Number.NaN;
  return Number.isFinite(number) ? number : undefined;
};
const toText = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? String(value) : undefined);

/**
 * The share saved in whole percent: 1000 before and 850 now gives 15. A price above the old one,
 * such as 900 after 500, gives 0 instead of -80. Without a positive old price there is nothing to
 * divide by, so the result is `undefined`.
 */
const shareSaved = (before = 0, now = before) =>
  before > 0 ? Math.max(0, Math.round(((before - now) / before) * 100)) : undefined;

/**
 * The amount saved, in the currency of the prices: 1000 and 850 gives 150. Unknown if either price
 * is.
 */
export const savedWith = ({ originalPrice, discountedPrice }: SalonDeal) =>
  originalPrice === undefined || discountedPrice === undefined ? undefined : originalPrice - discountedPrice;

/** Converts a deal from the service, which has several names for most fields and sends some numbers as text. */
export const normalizeDeal = (sent: Sent): SalonDeal => {
  // The order of the names matters, as the first one sent wins.
  const number = (...names: string[]) => toNumber(find(sent, ...names));
  // An empty object stands in for missing or malformed groups, so the reads below need no checks.
  const inner = isRecord(sent.coordinates) ? sent.coordinates : {};
  const savings = isRecord(sent.savings) ? sent.savings : {};
  const salonId = find(sent, 'salonId', 'salon_id');
  const fullHours = find(sent, 'fullOpeningHours', 'full_opening_hours');
  const isOpen = find(sent, 'isOpen', 'is_open');
  const originalPrice = number('initial_price', 'listPrice', 'marketPrice');
  // `??` keeps a price of 0, which `||` would replace with the original price.
  const discountedPrice = number('price', 'tavoroPrice', 'discountedPrice') ?? originalPrice;
  // Each coordinate is looked up by itself, so a latitude at the top level can be combined with a
  // longitude from `coordinates`.
  const latitude = toNumber(sent.latitude ?? inner.latitude);
  const longitude = toNumber(sent.longitude ?? inner.longitude);

  // A percentage sent by the service takes precedence over the calculated one: prices of 900 and
  // 1000 with `savings.percentage` 25 give 25, not 10.
  return {
    id: toText(find(sent, 'id', 'product_id')) ?? String(Date.now()),
    salonId: typeof salonId === 'string' || typeof salonId === 'number' ? salonId : undefined,
    name: toText(find(sent, 'name', 'providerName')) ?? 'Salon',
    address: toText(find(sent, 'branch_address', 'address')) ?? '',
    distance: number('distance_km', 'distanceKm', 'distance'),
    coordinates: latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
    originalPrice,
    discountedPrice,
    discount:
      toNumber(savings.percentage) ??
      number('discount_percent', 'discountPercent') ??
      shareSaved(originalPrice, discountedPrice),
    rating: number('rating', 'rate'),
    reviewCount: number('reviews_count', 'reviewCount', 'review_count'),
    purchaseCount: number('purchase_count', 'purchaseCount'),
    openingHours: toText(find(sent, 'openingHours', 'opening_hours')),
    isOpen: isOpen === undefined ? undefined : Boolean(isOpen),
    fullOpeningHours: isRecord(fullHours) ? (fullHours as Record<string, Hours>) : undefined,
    categories: Array.isArray(sent.categories) ? sent.categories.filter((id) => typeof id === 'string') : [],
  };
};
