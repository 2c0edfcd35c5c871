import { posthogClient } from '@/base/analytics/posthogClient';
import { i18n } from '@/base/texts/i18n';
import type { SalonDeal } from './api/normalizeDeal';
import { CATEGORIES, type SalonCategory, type SalonService } from './catalogue';
import { metresBetween } from './distances';
import type { ChosenService } from './params';

type Properties = Record<string, string | number | null>;

/** Sent without the UTM tags that `captureAnalyticsEvent` adds to other events. */
export const trackTavoroSalonsEvent = (step: string, properties: Properties = {}) => {
  posthogClient.capture(`tavoro_salons_${step}`, properties);
};

export const aboutCategory = (category: SalonCategory): Properties => ({
  category_name: CATEGORIES[category].analyticsName,
});

export const aboutService = ({ id, category }: SalonService, duration?: number | null): Properties => ({
  ...aboutCategory(category),
  service_name: i18n.t(`salon.services.${id}`),
  ...(duration && { duration: `${duration} mins` }),
});

export const aboutDeal = ({ deal, service, duration, location }: ChosenService & { deal: SalonDeal }): Properties => ({
  tavoro_price: deal.discountedPrice ?? null,
  market_price: deal.originalPrice ?? null,
  ...aboutService(service, duration),
  salon_name: deal.name,
  salon_user_distance: deal.coordinates ? metresBetween(location, deal.coordinates) : null,
});
