import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';

export const trackDischargeAnalyzer = (what = '', properties?: { risk_level: string }) =>
  captureAnalyticsEvent(`period_tracker_analyze_discharge_view${what}`, properties);
