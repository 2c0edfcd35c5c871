import { SALON_SLACK_WEBHOOK_URL } from '@/base/config';
import { reportError } from '@/platform/errorReports/reportError';
import type { Position } from '@/platform/position/types';
import { readDeal } from './readDeal';
import { salonClient } from './salonClient';

/** In kilometres. */
export const RADIUS = 5;

export type PriceRange = { min: number; max: number; average: number };

/** Where the service knows no prices. */
const USUAL: PriceRange = { min: 500, max: 2000, average: 1000 };

export type Wish = { service: string; duration: number | null; location: Position };

export const readPriceRange = async (wish: Wish): Promise<PriceRange> => {
  const { priceRange } = await salonClient.post('/price-range', { ...wish, radius: RADIUS });
  const { min, max, average } = priceRange ?? {};
  const range = {
    min: Number(min ?? Number.NaN),
    max: Number(max ?? Number.NaN),
    average: Number(average ?? Number.NaN),
  };
  return Object.values(range).every(Number.isFinite) && range.max > range.min ? range : USUAL;
};

/** One a start of the app. */
const sessionId = `session_${Date.now()}_${Math.random().toString(36).slice(2, 11)}`;

type Action = 'deal_found' | 'checkout_attempted';

/** The team hears of every find and of everybody who would buy. */
const tellTeam = async (action: Action, timestamp: string, data: object) => {
  if (!SALON_SLACK_WEBHOOK_URL) return;
  const fields = [
    { title: 'Action', value: action, short: true },
    { title: 'Timestamp', value: new Date(timestamp).toLocaleString(), short: true },
    { title: 'Data', value: JSON.stringify(data, null, 2), short: false },
  ];
  const color = action === 'checkout_attempted' ? 'good' : 'warning';
  await fetch(SALON_SLACK_WEBHOOK_URL, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ text: `🎯 Salon Seeker Event: ${action}`, attachments: [{ color, fields }] }),
  });
};

/** Nobody waits for it, and whoever looks for a salon never hears that it failed. */
export const logInteraction = (action: Action, data: Record<string, unknown>) => {
  const timestamp = new Date().toISOString();
  salonClient.post('/interactions', { action, timestamp, data, sessionId }).catch(reportError);
  tellTeam(action, timestamp, data).catch((error) => reportError(error, { unless: 'TypeError' }));
};

export type Search = Wish & { maxPrice: number; excludedIds: (string | number)[] };

/** The best deal for the money, if there is one. */
export const searchDeal = async (search: Search) => {
  const { deal: sent } = await salonClient.post('/search', { ...search, radius: RADIUS });
  if (!sent) return undefined;
  const deal = readDeal(sent, search.location);
  logInteraction('deal_found', {
    ...describeDeal(deal, search.location),
    serviceId: search.service,
    duration: search.duration,
    maxPrice: search.maxPrice,
  });
  return deal;
};

/** What the team wants to know of a deal, and from where it was looked for. */
export const describeDeal = (deal: ReturnType<typeof readDeal>, from: Position) => ({
  salonId: deal.salonId,
  salonName: deal.name,
  tavoroPrice: deal.discountedPrice,
  marketPrice: deal.originalPrice,
  salonLatitude: deal.coordinates.latitude,
  salonLongitude: deal.coordinates.longitude,
  userLatitude: from.latitude,
  userLongitude: from.longitude,
  savings: deal.originalPrice - deal.discountedPrice,
  savingsPercentage: deal.discount,
  address: deal.address,
  openingHours: deal.openingHours,
  isOpen: deal.isOpen,
  rating: deal.rating,
  reviewCount: deal.reviewCount,
  purchaseCount: deal.purchaseCount,
});
