import type { Position } from '@/platform/position/types';
import type { SalonDeal } from './api/normalizeDeal';
import type { PriceRange } from './api/salonSeeker';
import type { SalonCategory, SalonService } from './catalogue';

/** Each page passes the user's choices on to the next one. */
export type ChosenService = { service: SalonService; duration: number | null; location: Position };
type Searched = ChosenService & { maxPrice: number; excludedIds: (string | number)[] };

export type SalonParams = {
  'salon-seekers': undefined;
  'salon-service-selection': { category: SalonCategory };
  'salon-service-details': { service: SalonService };
  'salon-price-selection': ChosenService & { priceRange: PriceRange };
  'salon-searching': Searched;
  'salon-deal-found': Searched & { deal: SalonDeal };
};
