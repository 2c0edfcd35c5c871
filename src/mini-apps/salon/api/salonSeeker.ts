import { ApiRequestError } from '@/api/client/ApiRequestError';
import type { Position } from '@/platform/position/types';
import { normalizeDeal, toNumber } from './normalizeDeal';
import { salonClient } from './salonClient';

/** In kilometres. */
export const RADIUS_KM = 5;

export type PriceRange = { min: number; max: number; average?: number };

/** Where the service knows no prices. */
const DEFAULT_PRICES: PriceRange = { min: 500, max: 2000 };

type ServiceQuery = { service: string; duration: number | null; location: Position & { name?: string } };

/** A service that refuses knows no prices either; one that can't be reached may be asked again. */
export const fetchPriceRange = async (query: ServiceQuery): Promise<PriceRange> => {
  const answer = await salonClient.post('/price-range', { ...query, radius: RADIUS_KM }).catch((error) => {
    if (error instanceof ApiRequestError && error.status !== undefined) return null;
    throw error;
  });
  const { min, max, average } = answer?.priceRange ?? {};
  const [from, to] = [toNumber(min), toNumber(max)];
  return from === undefined || to === undefined ? DEFAULT_PRICES : { min: from, max: to, average: toNumber(average) };
};

type Search = ServiceQuery & { maxPrice: number; excludedIds: (string | number)[] };

/** The best deal for the money, if there is one. */
export const searchDeal = async (search: Search) => {
  const answer = await salonClient.post('/search', { ...search, radius: RADIUS_KM });
  return answer?.deal && normalizeDeal(answer.deal);
};
