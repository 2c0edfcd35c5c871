import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';

export const captureSettings = (what: string) => captureAnalyticsEvent(`period_tracker_settings_${what}`);
