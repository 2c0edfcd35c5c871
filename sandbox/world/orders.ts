import { cartTotals, isPaid } from '../rules/cartTotals';
import { shareDiscount } from '../rules/couponDiscount';
import { type GatewayPress, type OrderStatus, orderStatus } from '../rules/orderStatus';
import type { AppointmentStatus, ReservationStatus } from '../rules/reservationStatus';
import type { User } from './accounts';
import { bangkokTime } from './bangkok';
import { type Cart, type CartPricedLine, newSlug, pricedLines, removeUnit } from './carts';
import type { Package, ServiceStep } from './catalogue/types';
import { appliedDiscount, countUse, judgeCoupons } from './coupons';
import type { LocalText } from './LocalText';
import type { Bill } from './walkIn';
import type { World } from './world';

const DAY = 86_400_000;
const HOUR = 3_600_000;
const VALID_FOR = 90 * DAY;
/** Without a word from outside a clinic agrees to the first date that was asked for. */
const CLINIC_TAKES = 2 * 60_000;

export type PaymentMode = 'regular' | 'qr_code';

export type Customer = {
  first_name: string;
  last_name: string;
  birthdate: string;
  email: string;
  honorific: string;
  mobile: string;
  country_code?: string | null;
  question_answers?: Record<string, string> | null;
};

export const customerOf = (user: User | undefined): Customer => ({
  first_name: user?.firstName ?? '',
  last_name: user?.lastName ?? '',
  birthdate: user?.birthday ?? '',
  email: `${user?.firstName ?? 'me'}@mail.example`.toLowerCase(),
  honorific: user?.gender === 'male' ? 'Mr.' : 'Ms.',
  mobile: user?.mobile ?? '',
  country_code: user?.countryCode,
});

export type Appointment = {
  status: AppointmentStatus;
  branchId: number;
  /** The two dates that the person asked for. */
  primary: Date;
  secondary: Date;
  /** The date that the clinic agreed to. */
  start: Date | null;
  requestedAt: Date;
  customer: Customer;
};

export type JourneyStep = ServiceStep & {
  id: number;
  appointment: Appointment | null;
  /** The order of the bill that paid this step. */
  payment: { id: number; slug: string; amount: number } | null;
};

export type OrderItem = {
  id: number;
  slug: string;
  sold: Package;
  price: number;
  originalPrice: number;
  addons: LocalText[];
  /** Chosen in the cart. */
  branchId: number | null;
  expiresAt: Date;
  ending: 'cancelled' | 'redeemed' | null;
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
  /** Missing for a bill at a branch. */
  cart: Cart | null;
  items: OrderItem[];
  bill: Bill | null;
};

export const createOrders = (): Order[] => [];

const toItems = (
  lines: CartPricedLine[],
  mode: PaymentMode,
  discount: number,
  order: Pick<Order, 'slug' | 'id' | 'createdAt'>,
) => {
  const units = lines.flatMap((bought) => Array.from({ length: bought.count }, () => bought));
  const prices = units.map(({ unit }) => (mode === 'qr_code' ? unit.qr : unit.card));
  const shares = shareDiscount(prices, discount);
  return units.map(({ sold, unit, addons, line }, index): OrderItem => {
    const id = order.id * 100 + index + 1;
    return {
      id,
      slug: `${order.slug}${String(index + 1).padStart(2, '0')}`,
      sold: structuredClone(sold),
      price: (prices[index] ?? 0) - (shares[index] ?? 0),
      originalPrice: unit.regular,
      addons: addons.map(({ name }) => name),
      branchId: line.branchId,
      expiresAt: new Date(order.createdAt.getTime() + VALID_FOR),
      ending: null,
      appointment: null,
      steps: sold.steps.map((step, place) => ({ ...step, id: id * 10 + place + 1, appointment: null, payment: null })),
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
  };
};

/** Turns what is ticked in a cart into an order. Nothing to pay is paid already. */
export const orderCart = (world: World, user: User, cart: Cart, mode: PaymentMode, createdAt = world.clock.now()) => {
  const lines = pricedLines(world, cart);
  const judged = judgeCoupons(world, user, cart, lines);
  const discount = appliedDiscount(judged);
  const coupon = judged.find(({ isApplied }) => isApplied)?.coupon;
  const { discountedPrice, qrPrice } = cartTotals(lines, discount);
  const paidBy: PaymentMode = mode === 'qr_code' && qrPrice !== undefined ? 'qr_code' : 'regular';
  const opened = openOrder(world, user, createdAt);
  const order: Order = {
    ...opened,
    status: 'initiated',
    mode: paidBy,
    amount: paidBy === 'qr_code' ? (qrPrice ?? 0) : discountedPrice,
    coupon: coupon ? { id: coupon.id, name: coupon.name, discount } : null,
    cart,
    items: toItems(lines.filter(isPaid), paidBy, discount, opened),
    bill: null,
  };
  world.orders.push(order);
  if (order.amount === 0) complete(world, order);
  return order;
};

export const orderBill = (
  world: World,
  user: User,
  bill: Bill,
  { amount, coupon }: Pick<Order, 'amount' | 'coupon'>,
  createdAt = world.clock.now(),
) => {
  const order: Order = {
    ...openOrder(world, user, createdAt),
    status: 'initiated',
    mode: 'regular',
    amount,
    coupon,
    cart: null,
    items: [],
    bill: { ...bill },
  };
  world.orders.push(order);
  return order;
};

/** What was bought leaves the cart; the rest stays, in a cart of its own. */
const emptyCart = (cart: Cart, bought: OrderItem[]) => {
  if (cart.owner === 'link') return;
  for (const { sold } of bought) {
    const line = cart.lines.find(({ packageId }) => packageId === sold.id);
    if (line) removeUnit(cart, line);
  }
  cart.couponId = null;
  cart.slug = newSlug();
};

const payAtBranch = ({ orders }: World, order: Order, { orderItemId, stepId }: Bill) => {
  const item = orders.flatMap(({ items }) => items).find(({ id }) => id === orderItemId);
  const step = item?.steps.find(({ id }) => id === stepId);
  if (step) step.payment = { id: order.id, slug: order.slug, amount: order.amount };
  else if (item) item.restPayment = { slug: order.slug, amount: order.amount };
};

const complete = (world: World, order: Order) => {
  order.status = 'complete';
  const user = world.accounts.users.get(order.userId);
  if (user && order.coupon) countUse(user, order.coupon.id);
  if (order.cart) emptyCart(order.cart, order.items);
  if (order.bill) {
    payAtBranch(world, order, order.bill);
    if (user) user.walkInCoupon = null;
  }
};

export const finish = (world: World, order: Order, status: OrderStatus) => {
  if (order.status !== 'initiated' || status === 'initiated') return;
  if (status === 'complete') complete(world, order);
  else order.status = 'failed';
};

/** An order as the payment page reads it: each reading brings the bank's word nearer. */
export const readOrder = (world: World, order: Order) => {
  finish(world, order, orderStatus(order.press, world.clock.now()));
  if (order.press) order.press.reads += 1;
  return order;
};

const confirm = (appointment: Appointment, start: Date) => Object.assign(appointment, { status: 'confirmed', start });

/**
 * The clinic's word. An appointment that nobody asked for in the app, made over the phone, starts on the given day or in a
 * week.
 */
export const setReservation = (
  world: World,
  item: OrderItem,
  status: ReservationStatus,
  start: Date | undefined,
  stepId: number | undefined,
) => {
  const target = stepId === undefined ? item : item.steps.find(({ id }) => id === stepId);
  if (!target) return false;
  if (status === 'not_exists') {
    target.appointment = null;
    return true;
  }
  const owner = world.orders.find(({ items }) => items.includes(item))?.userId;
  const user = world.accounts.users.get(owner ?? 0);
  const now = world.clock.now();
  const day = start ?? target.appointment?.primary ?? new Date(now.getTime() + 7 * DAY);
  target.appointment ??= {
    status,
    branchId: item.branchId ?? item.sold.branchIds[0] ?? 0,
    primary: day,
    secondary: new Date(day.getTime() + DAY),
    start: null,
    requestedAt: now,
    customer: customerOf(user),
  };
  Object.assign(target.appointment, { status, start: status === 'pending' ? null : day });
  return true;
};

/** What has happened since the person looked last: banks and clinics have answered. */
const letTimePass = (world: World, order: Order) => {
  const now = world.clock.now();
  finish(world, order, orderStatus(order.press, now));
  for (const { appointment, steps } of order.items) {
    for (const asked of [appointment, ...steps.map((step) => step.appointment)]) {
      if (asked?.status === 'pending' && now.getTime() - asked.requestedAt.getTime() >= CLINIC_TAKES) {
        confirm(asked, asked.primary);
      }
    }
  }
};

/** A person's purchases, the newest first. An order that was not paid is none. */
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

export const endOf = ({ start }: Appointment) => start && new Date(start.getTime() + HOUR);
