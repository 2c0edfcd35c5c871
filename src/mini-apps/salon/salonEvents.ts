import { posthogClient } from '@/base/analytics/posthogClient';
import { i18n } from '@/base/texts/i18n';
import type { Position } from '@/platform/position/types';
import type { SalonDeal } from './api/readDeal';
import { CATEGORY_ANALYTICS_MAP, findService, type SalonCategory } from './catalogue';
import { metresBetween } from './distances';

type Properties = Record<string, string | number>;

/** These steps are counted by one service only, without the marks of the link that led here. */
export const tellSalonEvent = (step: string, properties: Properties = {}) => {
  posthogClient.capture(`tavoro_salons_${step}`, properties);
};

export const aboutCategory = (category: SalonCategory): Properties => ({
  category_name: CATEGORY_ANALYTICS_MAP[category],
});

export const aboutService = (serviceId: string, duration?: number | null): Properties => {
  const service = findService(serviceId);
  return {
    ...(service && { ...aboutCategory(service.category), service_name: i18n.t(service.nameKey) }),
    ...(duration && { duration: `${duration} mins` }),
  };
};

type Found = { deal: SalonDeal; serviceId: string; duration: number | null; location: Position };

export const aboutDeal = ({ deal, serviceId, duration, location }: Found): Properties => ({
  tavoro_price: deal.discountedPrice,
  market_price: deal.originalPrice,
  ...aboutService(serviceId, duration),
  salon_name: deal.name,
  salon_user_distance: metresBetween(location, deal.coordinates),
});
