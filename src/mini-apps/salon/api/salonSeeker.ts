import { ApiRequestError } from '@/api/client/ApiRequestError';
import type { Position } from '@/platform/position/types';
import { readDeal, toNumber } from './readDeal';
import { salonClient } from './salonClient';

/** In kilometres. */
export const RADIUS = 5;

export type PriceRange = { min: number; max: number; average?: number };

/** Where the service knows no prices. */
const USUAL: PriceRange = { min: 500, max: 2000 };

type Wish = { service: string; duration: number | null; location: Position & { name?: string } };

/** A service that refuses knows no prices either; one that can't be reached may be asked again. */
export const readPriceRange = async (wish: Wish): Promise<PriceRange> => {
  const answer = await salonClient.post('/price-range', { ...wish, radius: RADIUS }).catch((error) => {
    if (error instanceof ApiRequestError && error.status !== undefined) return null;
    throw error;
  });
  const { min, max, average } = answer?.priceRange ?? {};
  const [from, to] = [toNumber(min), toNumber(max)];
  return from === undefined || to === undefined ? USUAL : { min: from, max: to, average: toNumber(average) };
};

type Search = Wish & { maxPrice: number; excludedIds: (string | number)[] };

/** The best deal for the money, if there is one. */
export const searchDeal = async (search: Search) => {
  const answer = await salonClient.post('/search', { ...search, radius: RADIUS });
  return answer?.deal && readDeal(answer.deal);
};
