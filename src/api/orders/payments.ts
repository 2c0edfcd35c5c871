import type { OrderState } from './orderState';
import { PAYMENT_MODES, type PaymentMode } from './paymentModes';

/** What is paid: a cart with what is in it, or a bill at a branch. Ids and sums only, as it is kept on the phone. */
export type Purpose =
  | { cart: string; content?: string }
  /** The amount before a coupon, `isFixed` if nobody may change it; what was bought that it belongs to, and its step. */
  | { bill: number; branch?: number; amount?: number; isFixed?: boolean; item?: number; step?: number };

/** An order as the marketplace has it, of the member who made it. */
export type Ordered = {
  owner: string;
  purpose: Purpose;
  mode: PaymentMode;
  sum?: number;
  slug: string;
  state: OrderState;
};

export type Payment = Ordered & {
  since: number;
  paidAt?: number;
  /** The gateway has led back to the app: the bank may say at any moment that it was paid. */
  hasReturned?: boolean;
  /** The person knows what came of it, or has given it up. That it was paid after all is news again. */
  isTold: boolean;
};

/** After this long no bank says any more that something was paid, and the gateway's page is too old to pay there. */
export const PATIENCE = 10 * 60_000;

const WEEK = 7 * 86_400_000;

/** An answer about an order, its first one to who has made it; or what else became of it. */
export type PaymentEvent =
  { heard: Ordered; isNew?: boolean } | { slug: string; isTold: true } | { slug: string; hasReturned: true };

const change = (payment: Payment, event: PaymentEvent, now: number): Payment => {
  if ('slug' in event) return { ...payment, ...event };
  const { state } = event.heard;
  if (payment.state === 'paid') return payment;
  return state === 'paid' ? { ...payment, state, paidAt: now, isTold: false } : { ...payment, state };
};

/** All that was begun to be paid on this phone, the newest last. */
export const changePayments = (payments: Payment[], event: PaymentEvent, now: number): Payment[] => {
  const { slug } = 'heard' in event ? event.heard : event;
  const next = payments.map((payment) => (payment.slug === slug ? change(payment, event, now) : payment));
  if ('heard' in event && !payments.some((payment) => payment.slug === slug)) {
    const { heard, isNew } = event;
    const paidAt = heard.state === 'paid' ? now : undefined;
    // What was over before this phone heard of it is no news. What costs nothing is paid as it is ordered.
    next.push({ ...heard, since: now, paidAt, isTold: heard.state !== 'open' && !isNew });
  }
  return next.filter(({ since }) => now - since < WEEK);
};

/**
 * What a page may offer: to pay, to see the payment that is under way, or nothing, as it is paid. `failed` is to be told
 * before it is offered again. What the page has read after it was paid speaks for itself.
 */
export const standingOf = (payment: Payment | undefined, now: number, readAt = 0): 'offer' | Payment['state'] => {
  if (!payment) return 'offer';
  const { state, isTold, since, paidAt = 0 } = payment;
  const isOver = state === 'paid' ? readAt > paidAt : isTold || now - since >= PATIENCE;
  return isOver ? 'offer' : state;
};

/** What the person wants to pay, and the sum that they see. */
export type Wanted = Pick<Payment, 'purpose' | 'mode' | 'sum'>;

/** As far as both are known. */
export const isSameSum = (one: number | undefined, other: number | undefined) =>
  one === undefined || other === undefined || Math.abs(one - other) < 0.005;

/** Whether both would pay the same debt. Two bills of one amount at one desk may be one that was typed twice. */
export const isSameThing = (one: Purpose, other: Purpose) => {
  if ('cart' in one || 'cart' in other) return 'cart' in one && 'cart' in other && one.cart === other.cart;
  if (one.item !== undefined || other.item !== undefined) return one.item === other.item;
  return one.bill === other.bill || (one.branch === other.branch && one.amount === other.amount);
};

/** A step of a journey is the same with each bill that is made for it. */
const detailsOf = (purpose: Purpose) => {
  if ('cart' in purpose) return purpose.content;
  const { bill, branch, amount, item, step } = purpose;
  return [item === undefined && bill, branch, amount, step].join();
};

/**
 * Before anything is ordered, with the last payment for the same thing as the marketplace has it now: `see` that one, `ask`
 * whether it was paid, as nobody can tell here, or `order`. One that is unread may be paid by now.
 */
export const beforeOrder = (
  last: Payment | undefined,
  wanted: Wanted,
  now: number,
  isUnread = false,
): 'see' | 'ask' | 'order' => {
  const standing = standingOf(last, now);
  const isUnsure = isUnread && last?.state === 'open';
  if (!last || standing === 'offer' || standing === 'failed') return isUnsure ? 'ask' : 'order';
  const isOtherBill = 'bill' in last.purpose && 'bill' in wanted.purpose && last.purpose.bill !== wanted.purpose.bill;
  if (standing === 'paid') return last.isTold && (isOtherBill || 'cart' in wanted.purpose) ? 'order' : 'see';
  const isSame = last.mode === wanted.mode && detailsOf(last.purpose) === detailsOf(wanted.purpose);
  if (isSame && isSameSum(last.sum, wanted.sum)) return 'see';
  return isUnsure || isOtherBill || last.hasReturned || PAYMENT_MODES[last.mode].isPaidElsewhere ? 'ask' : 'order';
};
