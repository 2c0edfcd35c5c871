import { createContext, use } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';

/** Sent with the tracker's analytics events: the AQI on the screen, and its place. */
type CommonProperties = { user_aqi?: number; user_lat?: number; user_long?: number; user_location: string };

export const EventPropertiesContext = createContext<CommonProperties>({ user_location: '' });

export const useEventProperties = () => use(EventPropertiesContext);

export const trackAirQuality = (name: string, properties?: EventProperties) =>
  captureAnalyticsEvent(`air_quality_tracker_${name}`, properties);

/** For events that expect `null` instead of missing values. */
export const toNullableProperties = ({ user_aqi, user_lat, user_long, user_location }: CommonProperties) => ({
  user_aqi: user_aqi || null,
  user_lat: user_lat || null,
  user_long: user_long || null,
  user_location: user_location || null,
});
