import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';

export const captureAnalyzer = (what = '', properties?: { risk_level: string }) =>
  captureAnalyticsEvent(`period_tracker_analyze_discharge_view${what}`, properties);
