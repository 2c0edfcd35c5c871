/*
 * Sends analytics events of the settings screen under one common prefix.
 */
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';

/**
 * 'export_my_data_success' is sent as 'period_tracker_settings_export_my_data_success'.
 */
export const trackPeriodSettings = (what: string) => captureAnalyticsEvent(`period_tracker_settings_${what}`);
