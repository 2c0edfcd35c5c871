import { viewCounter } from '@/base/analytics/viewCounter';
import { toEach } from './emitter';
import { toAppsFlyer, toFacebookCustom, toPostHog, toTikTokCustom } from './services';
import { posthogProduct } from './wording';

const logFacebookChat = toFacebookCustom(() => ['fb_mobile_chat']);
const logTikTokChat = toTikTokCustom(() => ['mobile_chat']);

/** A press opens the app's own chat. */
export const tellOwnChat = toEach(
  logFacebookChat,
  logTikTokChat,
  toAppsFlyer(() => ['qx_open_internal_chat', {}]),
);

/** A press opens a chat in the messenger. */
export const tellMessengerChat = toEach(
  logFacebookChat,
  logTikTokChat,
  toAppsFlyer(() => ['qx_open_external_chat', {}]),
  viewCounter('onesignal_external_chat_count', 'qx_open_external_chat'),
);

type AskedProduct = {
  product_id: string;
  title?: string;
  brand?: string;
  category?: string;
  price?: number;
  full_url?: string;
};

/** The chat button of a product page, whichever chat it opens. */
export const captureLineChatCheckout = toPostHog(({ item }: { item: AskedProduct }) => [
  'checkout_button_click_line_chat',
  posthogProduct({
    id: item.product_id,
    name: item.title,
    brand: item.brand,
    category: item.category,
    price: item.price ?? 0,
    url: item.full_url,
  }),
]);
