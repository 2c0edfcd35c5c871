import type { ServicePaths } from '@/api/declaration';

export const salonPaths = {
  getPriceRange: ['post', '/price-range', 'repeatable'],
  searchDeals: ['post', '/search', 'repeatable'],
  logInteraction: ['post', '/interactions', 'repeatable', 'text-answer'],
} as const satisfies ServicePaths;
