/*
 * Sends analytics events under the prefix `spiritual_wellness_`, so that `opened` arrives as
 * `spiritual_wellness_opened`.
 */
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import type { EventProperties } from '@/base/analytics/withLinkTags';

export const trackSpiritualWellness = (event: string, properties?: EventProperties) =>
  captureAnalyticsEvent(`spiritual_wellness_${event}`, properties);
