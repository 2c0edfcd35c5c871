import { keyParts } from '@/api/keyPart';
import type { FiltersQueries } from '@/catalogue/filters/filtersQuery';

/** A page of the shop, or one of its tags: the two have the same reads under other addresses. */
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

/** The order in which the choices are offered doesn't change them. */
export const choiceKeyParts = (filters: FiltersQueries) => keyParts(filters, CHOICES);

export const listingKeyParts = (filters: FiltersQueries) => keyParts(filters, ['sort', 'direction', ...CHOICES]);
