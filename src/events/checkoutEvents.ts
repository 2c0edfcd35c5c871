import { CURRENCY } from '@/base/config';
import { combineEmitters } from './emitter';
import {
  appsFlyerOrder,
  firebaseOrder,
  paymentMethodOf,
  posthogItem,
  tikTokOrder,
  toPostHogOrders,
  withOrder,
} from './orders';
import { toAppsFlyer, toFacebook, toFirebase, toTikTok } from './services';

/** An order was created from the cart, and its payment begins. */
export const trackCheckout = combineEmitters(
  toFirebase(withOrder((order, items) => ['begin_checkout', firebaseOrder(order, items)])),
  toPostHogOrders(
    withOrder((order, items) => {
      const cart_id = order.cart_slug ?? null;
      return [
        'checkout_button_click_from_cart_screen',
        {
          cart_id,
          cart_value: order.amount ?? null,
          cart_items_count: items.length,
          cart_payment_method: paymentMethodOf(order),
          cart_promo_code_discount_value: order.promo_code_discount_value ?? null,
          cart_promo_code_applied: order.promo_code_applied ?? null,
        },
        'order_item_checked_out',
        items.map((item) => ({ cart_id, ...posthogItem(item) })),
      ];
    }),
  ),
  toFacebook(
    withOrder(({ cart_slug, amount }, items) => [
      'InitiatedCheckout',
      { ContentType: 'product', ContentID: cart_slug ?? '', Currency: CURRENCY, NumItems: items.length },
      amount,
    ]),
  ),
  toTikTok(withOrder((order, items) => ['CHECK_OUT', tikTokOrder(order, items)])),
  toAppsFlyer(withOrder((order, items) => ['af_initiated_checkout', appsFlyerOrder(order, items)])),
);
