import { createViewCounter } from '@/base/analytics/createViewCounter';
import { combineEmitters } from './emitter';
import { posthogProduct } from './itemFormats';
import type { AnalyticsItem } from './items';
import { toAppsFlyer, toFacebookCustom, toPostHog, toTikTokCustom } from './services';

const logFacebookChat = toFacebookCustom(() => ['fb_mobile_chat']);
const logTikTokChat = toTikTokCustom(() => ['mobile_chat']);

/** The user has pressed a button that opens the app's own chat. */
export const trackInAppChat = combineEmitters(
  logFacebookChat,
  logTikTokChat,
  toAppsFlyer(() => ['qx_open_internal_chat', {}]),
);

/** The user has pressed a button that opens the messenger. */
export const trackMessengerChat = combineEmitters(
  logFacebookChat,
  logTikTokChat,
  toAppsFlyer(() => ['qx_open_external_chat', {}]),
  createViewCounter('onesignal_external_chat_count', 'qx_open_external_chat'),
);

/** A press on the product page's chat button, whichever chat it opens. */
export const captureLineChatCheckout = toPostHog((item: AnalyticsItem) => [
  'checkout_button_click_line_chat',
  posthogProduct(item),
]);
