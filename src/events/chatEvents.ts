import { createViewCounter } from '@/base/analytics/createViewCounter';
import { combineEmitters } from './emitter';
import type { AnalyticsItem } from './items';
import { toAppsFlyer, toFacebookCustom, toPostHog, toTikTokCustom } from './services';
import { posthogProduct } from './wording';

const logFacebookChat = toFacebookCustom(() => ['fb_mobile_chat']);
const logTikTokChat = toTikTokCustom(() => ['mobile_chat']);

/** A press opens the app's own chat. */
export const trackInAppChat = combineEmitters(
  logFacebookChat,
  logTikTokChat,
  toAppsFlyer(() => ['qx_open_internal_chat', {}]),
);

/** A press opens a chat in the messenger. */
export const trackMessengerChat = combineEmitters(
  logFacebookChat,
  logTikTokChat,
  toAppsFlyer(() => ['qx_open_external_chat', {}]),
  createViewCounter('onesignal_external_chat_count', 'qx_open_external_chat'),
);

/** The chat button of a product page, whichever chat it opens. */
export const captureLineChatCheckout = toPostHog((item: AnalyticsItem) => [
  'checkout_button_click_line_chat',
  posthogProduct(item),
]);
