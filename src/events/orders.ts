import { isPaymentMode, PAYMENT_MODES } from '@/api/orders/paymentModes';
import type { OrderItemSummarySchema, OrderResponse } from '@/api/orders/schemas';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { posthogClient } from '@/base/analytics/posthogClient';
import { CURRENCY, IS_POST_HOG_DISABLED } from '@/base/config';
import type { PostHogProperties } from '@/platform/posthog/types';
import { emitterTo } from './emitter';
import { FIREBASE_CURRENCY, firebaseItem, joinValues, posthogProduct, tikTokContent } from './itemFormats';
import { type AnalyticsItem, itemOf } from './items';

/** Shared by the events for the start of a payment and for the paid order, so that both describe the order alike. */

type Order = OrderResponse['data']['attributes'];
export type OrderInput = { response?: OrderResponse };

type Bought = { paid: AnalyticsItem; beforeDiscount: AnalyticsItem };

const boughtIn = ({ attributes }: OrderItemSummarySchema): Bought => {
  const paid = itemOf({ id: attributes.package_id ?? '', attributes });
  return { paid, beforeDiscount: { ...paid, price: attributes.original_price } };
};

/** Describes an order, if it has items. */
export const withOrder =
  <Call>(describe: (order: Order, items: Bought[]) => Call) =>
  ({ response }: OrderInput) => {
    const order = response?.data.attributes;
    return order?.order_items?.length ? describe(order, order.order_items.map(boughtIn)) : undefined;
  };

/** Like `withOrder`, but sends nothing for a free order: advertising services don't count it as a purchase. */
export const withPaidOrder = <Call>(describe: (order: Order, items: Bought[]) => Call) =>
  withOrder((order, items) => (Number(order.amount) > 0 ? describe(order, items) : undefined));

/** Sends an event for the order, then one for each item. Only the order's event contains the tags of the link that led to it. */
export const toPostHogOrders = emitterTo(
  IS_POST_HOG_DISABLED,
  async (event: string, order: PostHogProperties, itemEvent: string, items: PostHogProperties[]) => {
    await captureAnalyticsEvent(event, order);
    for (const item of items) posthogClient.capture(itemEvent, item);
  },
);

export const paymentMethodOf = ({ payment_mode: mode }: Order) =>
  isPaymentMode(mode) ? PAYMENT_MODES[mode].report : null;

export const posthogItem = ({ beforeDiscount }: Bought) => ({ ...posthogProduct(beforeDiscount), quantity: 1 });

export const firebaseOrder = ({ amount }: Order, items: Bought[]) => ({
  currency: FIREBASE_CURRENCY,
  value: amount,
  items: items.map(({ paid }) => firebaseItem(paid)),
});

export const tikTokOrder = ({ amount }: Order, items: Bought[]) => ({
  CURRENCY,
  VALUE: amount ?? 0,
  CONTENT_TYPE: 'product',
  CONTENTS: items.map(({ beforeDiscount }) => tikTokContent({ ...beforeDiscount, id: String(beforeDiscount.id) })),
});

export const appsFlyerOrder = ({ amount }: Order, items: Bought[]) => ({
  af_price: amount,
  af_currency: CURRENCY,
  af_content_id: joinValues(items.map(({ paid }) => paid.id)),
  af_content_type: joinValues(items.map(({ paid }) => paid.category)),
  af_quantity: joinValues(items.map(() => 1)),
});
