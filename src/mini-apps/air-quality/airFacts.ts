import { createContext, use } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';

/** What every event of the tracker tells: the air that the person sees, and where that is. */
type Facts = { user_aqi?: number; user_lat?: number; user_long?: number; user_location: string };

export const AirFactsContext = createContext<Facts>({ user_location: '' });

export const useAirFacts = () => use(AirFactsContext);

export const trackAirQuality = (name: string, properties?: EventProperties) =>
  captureAnalyticsEvent(`air_quality_tracker_${name}`, properties);

/** Some events want what is unknown as `null`. */
export const toNullableFacts = ({ user_aqi, user_lat, user_long, user_location }: Facts) => ({
  user_aqi: user_aqi || null,
  user_lat: user_lat || null,
  user_long: user_long || null,
  user_location: user_location || null,
});
