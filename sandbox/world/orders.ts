import { cartTotals, isPayable } from '../rules/cartTotals';
import { shareDiscount } from '../rules/couponDiscount';
import { isStepCompleted } from '../rules/isStepCompleted';
import { isVisibleYet } from '../rules/isVisibleYet';
import { type GatewayPress, type OrderStatus, orderStatus } from '../rules/orderStatus';
import type { Ending } from '../rules/reservationStatus';
import type { User } from './accounts';
import { type Appointment, confirmDueAppointments } from './appointments';
import { bangkokTime, endOfDay } from './bangkok';
import { type Cart, type CartPricedLine, newSlug, pricedLines, removeUnit } from './carts';
import type { Package, ServiceStep } from './catalogue/types';
import { appliedDiscount, countUse, judgeCoupons } from './coupons';
import type { LocalText } from './LocalText';
import { type Bill, isSameBill } from './walkIn';
import type { World } from './world';

const VALID_FOR_MS = 90 * 86_400_000;

export type PaymentMode = 'regular' | 'qr_code';

export type JourneyStep = ServiceStep & {
  id: number;
  appointment: Appointment | null;
  /** The order that paid for this step. */
  payment: { id: number; slug: string; amount: number } | null;
};

export type OrderItem = {
  id: number;
  slug: string;
  pkg: Package;
  price: number;
  originalPrice: number;
  addons: LocalText[];
  /** Chosen in the cart. */
  branchId: number | null;
  expiresAt: Date;
  ending: Ending | null;
  appointment: Appointment | null;
  steps: JourneyStep[];
  hasSkippedSteps: boolean;
  /** The rest of a deposit package, paid at the branch. */
  restPayment: { slug: string; amount: number } | null;
};

export type Order = {
  id: number;
  slug: string;
  userId: number;
  createdAt: Date;
  status: OrderStatus;
  mode: PaymentMode;
  amount: number;
  press: GatewayPress | null;
  coupon: { id: number; name: LocalText; discount: number } | null;
  /** `null` for a bill at a branch. After the payment, the rest of the cart gets a new slug. */
  cart: Cart | null;
  cartSlug: string | null;
  items: OrderItem[];
  bill: Bill | null;
  /** When the bill was paid, until that is noted at the purchase that it belongs to. */
  billPaidAt: Date | null;
};

export const createOrders = (): Order[] => [];

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

const toItems = (
  lines: CartPricedLine[],
  mode: PaymentMode,
  discount: number,
  order: Pick<Order, 'slug' | 'id' | 'createdAt'>,
) => {
  const units = lines.flatMap((bought) => Array.from({ length: bought.count }, () => bought));
  const prices = units.map(({ unit }) => (mode === 'qr_code' ? unit.qr : unit.card));
  const shares = shareDiscount(prices, Math.min(discount, sum(prices)));
  return units.map(({ pkg, unit, addons, line }, index): OrderItem => {
    const id = order.id * 100 + index + 1;
    return {
      id,
      slug: `${order.slug}${String(index + 1).padStart(2, '0')}`,
      pkg: structuredClone(pkg),
      price: (prices[index] ?? 0) - (shares[index] ?? 0),
      originalPrice: unit.regular,
      addons: addons.map(({ name }) => name),
      branchId: line.branchId,
      expiresAt: endOfDay(new Date(order.createdAt.getTime() + VALID_FOR_MS)),
      ending: null,
      appointment: null,
      steps: pkg.steps.map((step, place) => ({ ...step, id: id * 10 + place + 1, appointment: null, payment: null })),
      hasSkippedSteps: false,
      restPayment: null,
    };
  });
};

const openOrder = ({ orders }: World, user: User, createdAt: Date) => {
  const id = 5201 + orders.length;
  return {
    id,
    slug: `${bangkokTime(createdAt).slice(2, 10).replaceAll('-', '')}${id}`,
    userId: user.id,
    createdAt,
    press: null,
    status: 'initiated' as const,
    billPaidAt: null,
  };
};

/** Adds an order. Older ones for the same items can still be paid. An order that costs nothing is paid at once. */
const place = (world: World, order: Order) => {
  world.orders.push(order);
  if (order.amount === 0) finishOrder(world, order, 'complete');
  return order;
};

/** Creates an order from the ticked lines of a cart. */
export const orderCart = (world: World, user: User, cart: Cart, mode: PaymentMode, createdAt = world.clock.now()) => {
  const lines = pricedLines(world, cart);
  const judged = judgeCoupons(world, user, cart, lines);
  const discount = appliedDiscount(judged);
  const coupon = judged.find(({ isApplied }) => isApplied)?.coupon;
  const { discountedPrice, qrPrice } = cartTotals(lines, discount);
  const paidBy: PaymentMode = mode === 'qr_code' && qrPrice !== undefined ? 'qr_code' : 'regular';
  const opened = openOrder(world, user, createdAt);
  cart.isOrdered = cart.owner !== 'link';
  return place(world, {
    ...opened,
    mode: paidBy,
    amount: paidBy === 'qr_code' ? (qrPrice ?? 0) : discountedPrice,
    coupon: coupon ? { id: coupon.id, name: coupon.name, discount } : null,
    cart,
    cartSlug: cart.slug,
    items: toItems(lines.filter(isPayable), paidBy, discount, opened),
    bill: null,
  });
};

export const orderBill = (
  world: World,
  user: User,
  bill: Bill,
  { amount, coupon }: Pick<Order, 'amount' | 'coupon'>,
  createdAt = world.clock.now(),
) =>
  place(world, {
    ...openOrder(world, user, createdAt),
    mode: 'regular',
    amount,
    coupon,
    cart: null,
    cartSlug: null,
    items: [],
    bill: { ...bill },
  });

/** The orders for a bill, with the banks' answers so far. */
export const ordersOf = (world: World, bill: Bill) => {
  const orders = world.orders.filter((order) => isSameBill(order.bill, bill));
  for (const order of orders) letTimePass(world, order);
  return orders;
};

/** The open order for the rest of a deposit package. There is only one: a payment outside of the app pays it, too. */
export const orderOfRest = ({ orders }: World, itemId: number | null) =>
  orders.findLast(
    ({ bill, status }) => itemId && bill?.orderItemId === itemId && !bill.stepId && status === 'initiated',
  );

/** Removes the bought items. The rest of the cart gets a new slug. */
const emptyCart = (cart: Cart, bought: OrderItem[]) => {
  if (cart.owner === 'link') return;
  for (const { pkg } of bought) {
    const line = cart.lines.find(({ packageId }) => packageId === pkg.id);
    if (line) removeUnit(cart, line);
  }
  cart.couponId = null;
  cart.slug = newSlug();
};

/** Notes at a purchase that its bill was paid. */
const payAtBranch = ({ orders }: World, order: Order) => {
  order.billPaidAt = null;
  const item = orders.flatMap(({ items }) => items).find(({ id }) => id === order.bill?.orderItemId);
  const step = item?.steps.find(({ id }) => id === order.bill?.stepId);
  const payment = { id: order.id, slug: order.slug, amount: order.amount };
  if (item && step) {
    step.payment = payment;
    // Paying a later step skips the open ones before it.
    item.hasSkippedSteps ||= !item.steps.slice(0, item.steps.indexOf(step)).every(isStepCompleted);
  } else if (item) item.restPayment = payment;
};

const complete = (world: World, order: Order) => {
  order.status = 'complete';
  const user = world.accounts.users.get(order.userId);
  if (user && order.coupon) countUse(user, order.coupon.id);
  // If a cart was paid by two orders, it is only emptied once.
  if (order.cart?.slug === order.cartSlug) emptyCart(order.cart, order.items);
  if (order.bill) order.billPaidAt = world.clock.now();
  if (user && order.bill && order.coupon) user.walkInCoupon = null;
};

export const finishOrder = (world: World, order: Order, status: OrderStatus) => {
  if (order.status !== 'initiated' || status === 'initiated') return;
  if (status === 'complete') complete(world, order);
  else order.status = 'failed';
};

/** Adds a bill that was paid outside of the app. */
export const payBill = (
  world: World,
  user: User,
  bill: Pick<Bill, 'branchId' | 'consumption'> & Partial<Bill>,
  createdAt = world.clock.now(),
) => {
  const whole = { id: 0, slug: '', userId: user.id, orderItemId: null, stepId: null, receipt: null, ...bill };
  const rest = whole.stepId ? undefined : orderOfRest(world, whole.orderItemId);
  const order = rest ?? orderBill(world, user, whole, { amount: bill.consumption, coupon: null }, createdAt);
  finishOrder(world, order, 'complete');
  payAtBranch(world, order);
};

/** The order for the payment page. The bank's answer only arrives after the order was read once. */
export const readOrder = (world: World, order: Order) => {
  finishOrder(world, order, orderStatus(order.press, world.clock.now()));
  if (order.press) order.press.reads += 1;
  return order;
};

/** Adds what has happened since the user last looked: answers of banks and clinics, and paid bills. */
const letTimePass = (world: World, order: Order) => {
  const now = world.clock.now();
  finishOrder(world, order, orderStatus(order.press, now));
  if (order.billPaidAt && isVisibleYet(order.billPaidAt, now)) payAtBranch(world, order);
  for (const item of order.items) confirmDueAppointments(item, now);
};

/** The user's orders that were paid, the newest first. */
export const purchasesOf = (world: World, user: User) => {
  const own = world.orders.filter(({ userId }) => userId === user.id);
  for (const order of own) letTimePass(world, order);
  return own
    .filter(({ status }) => status === 'complete')
    .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());
};

export const findItem = (world: World, user: User, slug: string) => {
  for (const order of purchasesOf(world, user)) {
    const item = order.items.find((bought) => bought.slug === slug);
    if (item) return { order, item };
  }
  return undefined;
};
