/*
 * Gives each salon endpoint its method, path and retry mode; `salonClient` and the schemas in
 * `endpoints.ts` both build on these names.
 */
import type { ServicePaths } from '@/api/declaration';

export const salonPaths = {
  getPriceRange: ['post', '/price-range', 'auto_retry'],
  searchDeals: ['post', '/search', 'auto_retry'],
  logInteraction: ['post', '/interactions', 'manual_retry', 'text-answer'],
} as const satisfies ServicePaths;
