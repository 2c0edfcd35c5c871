import { CURRENCY } from '@/base/config';
import type { TikTokContent } from '@/platform/tiktok/types';
import type { AnalyticsItem } from './items';

/** A package in the format of each service. */

export const FIREBASE_CURRENCY = CURRENCY.toUpperCase();

export const firebaseItem = ({ id, name, category, brand, price }: AnalyticsItem) => ({
  item_id: id,
  item_name: name,
  item_category: category,
  item_brand: brand,
  price,
});

export const posthogProduct = ({ id, name, category, brand, price, url }: AnalyticsItem) => ({
  brand: brand ?? null,
  category: category ?? null,
  price: price ?? null,
  product_id: String(id),
  product_name: name ?? null,
  product_web_url: url ?? null,
});

export const tikTokContent = ({ id, name, category, brand, price }: AnalyticsItem): TikTokContent => ({
  CONTENT_ID: id,
  CONTENT_NAME: name,
  BRAND: brand || undefined,
  PRICE: price || undefined,
  CONTENT_CATEGORY: category || undefined,
  QUANTITY: 1,
});

export const appsFlyerContent = ({ id, name, category = '', brand, price }: AnalyticsItem) => ({
  af_content_id: id,
  af_content_type: category,
  af_currency: CURRENCY,
  af_price: price,
  af_content_name: name,
  af_brand: brand,
});

/** AppsFlyer takes the values of several packages as one string. */
export const joinValues = (values: (string | number | undefined)[]) => values.map((value) => value ?? '').join(', ');
