import { ApiRequestError } from '@/api/client/ApiRequestError';
import type { Position } from '@/platform/position/types';
import { normalizeDeal, toNumber } from './normalizeDeal';
import { salonClient } from './salonClient';

/** The radius of the search around the user. */
export const RADIUS_KM = 5;

export type PriceRange = { min: number; max: number; average?: number };

/** Used if the service doesn't know any prices. */
const DEFAULT_PRICES: PriceRange = { min: 500, max: 2000, average: 1000 };

type ServiceQuery = { service: string; duration: number | null; location: Position & { name?: string } };

/**
 * Resolves to default prices if the service answers with an error. Rejects if there is no answer, so that the user can try again.
 */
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

/** Resolves to `undefined` if there is no deal up to `maxPrice`. */
export const searchDeal = async (search: Search) => {
  const answer = await salonClient.post('/search', { ...search, radius: RADIUS_KM });
  return answer?.deal && normalizeDeal(answer.deal);
};
