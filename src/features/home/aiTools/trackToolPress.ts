import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { type ToolId, toolFacts } from '@/base/tools';

export const trackToolPress = (id: ToolId) =>
  captureAnalyticsEvent(`home_screen_icon_click_mini_app_${toolFacts(id).pressEvent ?? id}`);
