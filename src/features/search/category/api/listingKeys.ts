import { keyParts } from '@/api/keyPart';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';

/** A category of the shop, or one of its tags (`isTag`). Both have the same endpoints, but under different paths. */
export type Category = { id: number; isTag: boolean };

const CHOICES = [
  'brand_options',
  'category_tags',
  'location_districts',
  'location_public_transit_stations',
  'locations',
  'price_gte',
  'price_lte',
  'rate',
] as const;

/** Always in the same order, so that the same filters have the same key. */
export const choiceKeyParts = (filters: FiltersQueries) => keyParts(filters, CHOICES);

export const listingKeyParts = (filters: FiltersQueries) => keyParts(filters, ['sort', 'direction', ...CHOICES]);
