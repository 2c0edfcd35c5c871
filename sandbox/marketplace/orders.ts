/*
 * Answers the requests about orders: placing one from a cart, listing and reading them, and
 * reading or changing a single purchased item. Each handler needs a user and looks only among that
 * user's own purchases, so a foreign slug ends like an unknown one. Orders and items live in the
 * world, and the cards turn them into the app's format. createOrder and skipComplexJourneySteps
 * change the world, after their checks have passed.
 */
import { nothingYet } from '../http/Refusal';
import { isPayable } from '../rules/cartTotals';
import { pricedLines } from '../world/carts';
import { text } from '../world/LocalText';
import { findItem, type Order, orderCart, type PaymentMode, purchasesOf, readOrder } from '../world/orders';
import { ApiError, requireFound } from './ApiError';
import { branchOf, formatDayAndTime } from './cards/appointmentCard';
import { itemDetails, orderLocation, orderSummary } from './cards/orderCards';
import { checkAddons, requireCart } from './cart';
import type { Handlers, MarketplaceCall } from './handlers';
import { pageOf } from './paging';
import { requireUser } from './userOf';
import type { View } from './view';

const NOTHING_CHOSEN = text(
  'Choose at least one package first.',
  'กรุณาเลือกแพ็กเกจอย่างน้อย 1 รายการ',
  'Pilih setidaknya satu paket.',
);

/**
 * Shared by newOrderAnswer and getOrder, so both give the id as a string under the same type.
 */
const orderRecord = <Attributes>({ id }: Order, attributes: Attributes) => ({
  data: { id: String(id), type: 'order', attributes },
});

/** The answer to a new order. The app has to fetch the order for the payment link and everything else. */
export const newOrderAnswer = (view: View, order: Order) => {
  // The fields are picked by name, so a field added to orderSummary does not reach this answer by
  // itself.
  const { slug, amount, created_at, order_items, payment_mode, status } = orderSummary(view, order);
  return orderRecord(order, { slug, amount, created_at, order_items, payment_mode, payment_link: null, status });
};

/**
 * The item is searched for among the purchases of the calling user. It returns the item together
 * with its order, since some callers need both.
 */
export const requireOrderItem = ({ world, user }: Pick<MarketplaceCall, 'world' | 'user'>, slug: string) =>
  requireFound(findItem(world, requireUser(user), slug), 'Order item');

export const orderHandlers: Handlers = {
  createOrder: (call) => {
    const { world, queries, view } = call;
    const user = requireUser(call.user);
    const cart = requireCart(call, queries.cart_url);
    checkAddons(cart);
    // One payable line is enough. This check and the ones above must stay before orderCart, so
    // that a refused request leaves no order behind.
    if (!pricedLines(world, cart).some(isPayable)) throw new ApiError(422, view.text(NOTHING_CHOSEN));
    // Any value other than "qr_code", a missing one included, means the regular mode.
    const mode: PaymentMode = queries.payment_mode === 'qr_code' ? 'qr_code' : 'regular';
    return newOrderAnswer(view, orderCart(world, user, cart, mode));
  },

  getOrder: ({ params, user, world, view }) => {
    const { id } = requireUser(user);
    const order = requireFound(
      world.orders.find(({ slug, userId }) => slug === params.id && userId === id),
      'Order',
    );
    // The summary is built from what readOrder returns, while the cart, bill and coupon fields are
    // read from the stored order.
    return orderRecord(order, {
      ...orderSummary(view, readOrder(world, order)),
      cart_slug: order.cartSlug,
      offline_payment_id: order.bill?.id ?? null,
      promo_code_applied: order.coupon && view.text(order.coupon.name),
      promo_code_discount_value: order.coupon?.discount ?? null,
    });
  },

  /** The app names an order that was just paid: it comes first. */
  getOrders: ({ queries: { page, order_url }, user, world, view }) => {
    // A user without purchases gets the 204 answer here, so the paging below always has at least
    // one order.
    const orders = purchasesOf(world, requireUser(user));
    if (orders.length === 0) throw nothingYet(204);
    const named = orders.filter(({ slug }) => slug === order_url);
    // The named order moves to the front before the list is cut into pages of 5. With seven orders
    // and the sixth named, page 1 holds 6, 1, 2, 3, 4 and page 2 holds 5, 7. The same order_url
    // has to come with each page, or an order could be repeated or left out. Without a match the
    // list keeps its order.
    const { items, next_page } = pageOf([...named, ...orders.filter(({ slug }) => slug !== order_url)], page, 5);
    return {
      data: items.map((order) => ({
        id: String(order.id),
        type: 'order',
        attributes: {
          ...orderSummary(view, order),
          offline_payment: order.bill !== null,
          short_url: `${view.origin}/s/${order.slug}`,
        },
      })),
      meta: { next_page },
    };
  },

  getOrderItem: (call) => {
    const { order, item } = requireOrderItem(call, call.params.id);
    return { data: itemDetails(call.view, order, item) };
  },

  // Serves only orders with a bill: the slug of an order without one is answered as not found.
  getOfflineOrderItem: ({ params, user, world, view }) => {
    const order = requireFound(
      purchasesOf(world, requireUser(user)).find(({ slug, bill }) => slug === params.id && bill),
      'Order',
    );
    // orderLocation may give null, which is turned into undefined, the same value that a failed
    // find gives to requireFound.
    const location = requireFound(orderLocation(view, order) ?? undefined, 'Branch');
    // The card's attributes are kept and extended below with the address and coordinates of the
    // branch on the bill.
    const branch = branchOf(view, order.bill?.branchId ?? null);
    return {
      data: {
        id: String(order.id),
        attributes: {
          order_short_url: order.slug,
          price: order.amount,
          original_price: order.bill?.consumption,
          coupon_code: order.coupon && view.text(order.coupon.name),
          coupon_discount: order.coupon?.discount ?? null,
          paid_at: formatDayAndTime(view, order.createdAt),
          location: {
            ...location,
            attributes: {
              ...location.attributes,
              address: branch?.address && view.text(branch.address),
              lat: branch?.latitude,
              lng: branch?.longitude,
            },
          },
        },
      },
    };
  },

  // A package without a gift gives an empty list, not an error.
  getFreebieImages: (call) => {
    const { pkg } = requireOrderItem(call, call.params.url).item;
    const { view } = call;
    return {
      images: pkg.freebie
        ? [{ image: view.picture(`gift/${pkg.id}`) }, { image: view.picture(`offer/${pkg.id}`) }]
        : [],
    };
  },

  skipComplexJourneySteps: (call) => {
    const { item } = requireOrderItem(call, call.params.order_item_url);
    // The last payment step counts, even if other steps follow it. Finding it before the flag is
    // set means that an item without such a step stays unchanged.
    const last = requireFound(
      item.steps.findLast(({ kind }) => kind === 'payment'),
      'Payment step',
    );
    // The item is changed in place, so later reads of the same order see the flag.
    item.hasSkippedSteps = true;
    return { last_step_id: last.id };
  },
};
