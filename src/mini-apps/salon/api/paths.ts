import type { ServicePaths } from '@/api/declaration';

export const salonPaths = {
  getPriceRange: ['post', '/price-range', 'repeated'],
  searchDeals: ['post', '/search', 'repeated'],
  logInteraction: ['post', '/interactions', 'repeatable', 'text-answer'],
} as const satisfies ServicePaths;
