import type { UserResponse } from '@/api/users/schemas';
import { CURRENCY } from '@/base/config';
import { combineEmitters } from './emitter';
import {
  appsFlyerOrder,
  firebaseOrder,
  type OrderInput,
  paymentMethodOf,
  posthogItem,
  tikTokOrder,
  toPostHogOrders,
  withOrder,
  withPaidOrder,
} from './orders';
import { toAppsFlyer, toFacebook, toFirebase, toOneSignalOutcome, toPostHog, toTikTok } from './services';

export const addPurchaseOutcome = toOneSignalOutcome(
  ({ response }: OrderInput) => response && [{ name: 'purchase', value: response.data.attributes.amount }],
);

/** An order was paid. The caller must remember which orders were tracked, as a payment page can be opened again. */
export const trackPurchase = combineEmitters(
  toFirebase(
    withOrder((order, items) => [
      'purchase',
      { transaction_id: order.slug, affiliation: 'Google Store', ...firebaseOrder(order, items) },
    ]),
  ),
  toPostHogOrders(
    withOrder((order, items) => [
      'order_submitted',
      {
        order_id: order.slug,
        order_value: order.amount ?? null,
        item_count: items.length,
        payment_method: paymentMethodOf(order),
        order_promo_code_discount_value: order.promo_code_discount_value ?? null,
        order_promo_code_applied: order.promo_code_applied ?? null,
      },
      'order_item_submitted',
      items.map((item) => ({ order_id: order.slug, ...posthogItem(item) })),
    ]),
  ),
  toFacebook(
    withPaidOrder(({ slug, amount }, items) => [
      'Purchased',
      { ContentType: 'product', ContentID: slug, NumItems: items.length, Currency: CURRENCY },
      amount,
    ]),
  ),
  toTikTok(withPaidOrder((order, items) => ['PURCHASE', tikTokOrder(order, items)])),
  toAppsFlyer(
    withPaidOrder((order, items) => [
      'af_purchase',
      { af_content: order.slug, af_receipt_id: order.slug, af_revenue: order.amount, ...appsFlyerOrder(order, items) },
    ]),
  ),
  addPurchaseOutcome,
);

/** A bill was paid at the branch. */
export const captureWalkInOrderSubmitted = toPostHog(
  ({ response, profile_response }: OrderInput & { profile_response?: UserResponse }) => {
    if (!response || !profile_response) return;
    const { slug, amount, promo_code_discount_value, promo_code_applied, location } = response.data.attributes;
    const { first_name, last_name, mobile } = profile_response.data.attributes;
    return [
      'walkin_order_submitted',
      {
        order_id: slug,
        order_value: amount,
        payment_method: 'Beam',
        order_promo_code_discount_value: promo_code_discount_value ?? null,
        order_promo_code_applied: promo_code_applied ?? null,
        first_name: first_name ?? null,
        last_name: last_name ?? null,
        mobile: mobile ?? null,
        brand: location?.attributes?.brand_name ?? null,
        branch: location?.attributes?.name ?? null,
      },
    ];
  },
);
