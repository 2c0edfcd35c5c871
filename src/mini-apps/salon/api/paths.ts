import type { ServicePaths } from '@/api/declaration';

export const salonPaths = {
  getPriceRange: ['post', '/price-range'],
  searchDeals: ['post', '/search'],
  logInteraction: ['post', '/interactions', 'text-answer'],
} as const satisfies ServicePaths;
