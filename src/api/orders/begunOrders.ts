import { createStore } from '../createStore';
import { queryClient } from '../queryClient';
import { type OrderState, orderStateOf } from './orderState';
import type { OrderResponse } from './schemas';

/** A bill at a branch as it was ordered. */
export type OrderedBill = {
  id: number;
  consumption: number;
  location_id: number;
  /** Something bought that it belongs to, and the step of its journey. */
  itemId?: number;
  stepId?: number;
};

/** Known of what was ordered on this phone. */
type Ordered = { bill?: OrderedBill; cart?: { content: string; orderedAt: number } };

export type BegunOrder = {
  slug: string;
  /** What the last reading said, or `failed` once another order has taken its place. */
  state: OrderState;
  answer: OrderResponse;
  billId?: number;
} & Ordered;

/**
 * The orders whose payment was begun or looked at since the app was started, the newest last. Whatever could offer to pay
 * for the same thing again asks here.
 */
export const begunOrders = createStore<{ orders: BegunOrder[] }>({ key: 'begun_orders', empty: { orders: [] } });

/** What lists and pages say of purchases. */
const DEPENDENT = ['orders', 'order_item'];

const cartOf = ({ answer }: BegunOrder) => answer.data.attributes.cart_slug;

/** One bill or cart is paid by one order, the last. */
const takesPlaceOf = (next: BegunOrder, order: BegunOrder) =>
  order.state === 'open' &&
  ((next.billId !== undefined && next.billId === order.billId) || (cartOf(next) && cartOf(next) === cartOf(order)));

/** Every answer about an order passes here, whoever asked. One that has been paid is news to the lists. */
export const noteOrder = (slug: string, answer: OrderResponse, ordered: Ordered = {}) => {
  const { status, offline_payment_id } = answer.data.attributes;
  const state = orderStateOf(status);
  if (state === 'unknown') return answer;

  const { orders } = begunOrders.get();
  const known = orders.find((order) => order.slug === slug);
  const billId = ordered.bill?.id ?? offline_payment_id;
  const noted: BegunOrder = { billId, ...ordered, ...known, slug, state, answer };
  begunOrders.set({
    orders: known
      ? orders.map((order) => (order === known ? noted : order))
      : [
          ...orders.map((order) => (takesPlaceOf(noted, order) ? { ...order, state: 'failed' as const } : order)),
          noted,
        ],
  });
  if (state === 'paid' && known?.state !== 'paid') {
    for (const name of DEPENDENT) queryClient.invalidateQueries({ queryKey: [name] });
  }
  return answer;
};
