import type { OrderState } from './orderState';
import { PAYMENT_MODES, type PaymentMode } from './paymentModes';

/** What is paid: a cart with what is in it, or a bill at a branch. Ids and sums only, as it is kept on the phone. */
export type Purpose =
  | { cart: string; content?: string }
  | {
      bill: number;
      branch?: number;
      /** Before a coupon. */
      amount?: number;
      /** Something bought that it belongs to, and the step of its journey. */
      item?: number;
      step?: number;
    };

export type Payment = {
  /** The member who pays. */
  owner: string;
  purpose: Purpose;
  mode: PaymentMode;
  /** What is asked for. */
  sum?: number;
  /** The order. */
  slug: string;
  /** The gateway has a page for it: without one nobody can have paid. */
  hasPage: boolean;
  /** The person is back from there, and the bank thinks. */
  hasReturned?: boolean;
  since: number;
  state: Exclude<OrderState, 'unknown'>;
  /** Since when it stands there. */
  changedAt: number;
  /** The person knows what came of it. */
  isTold: boolean;
};

export type Ordered = Pick<Payment, 'owner' | 'purpose' | 'mode' | 'sum' | 'slug' | 'hasPage' | 'state'>;

export type PaymentEvent =
  /** Ordered here. */
  | { type: 'ordered'; order: Ordered; now: number }
  /** The marketplace has said where an order stands, perhaps one that was made elsewhere. */
  | { type: 'heard'; order: Ordered; now: number }
  | { type: 'returned'; slug: string; now: number }
  /** Another order takes its place: nobody waits for it any more. */
  | { type: 'given_up'; slug: string; now: number }
  | { type: 'told'; slug: string; now: number };

/** After this long no bank says any more that something was paid, and the gateway's page is too old to pay there. */
export const PATIENCE = 10 * 60_000;

const DAY = 86_400_000;

/** What is over and known is of use as long as another page may not have heard of it. */
const isKept = ({ isTold, since, changedAt }: Payment, now: number) =>
  isTold ? now - changedAt < DAY : now - since < 7 * DAY;

/**
 * Paid is paid. What was taken for failed can still turn out to be paid, but once the person knows, not to be open. That
 * nobody has paid for so long is no news.
 */
const hear = (payment: Payment, state: Payment['state'], now: number): Payment => {
  if (payment.state === 'paid' || payment.state === state || (payment.isTold && state === 'open')) return payment;
  return { ...payment, state, changedAt: now, isTold: state === 'failed' && now - payment.since >= PATIENCE };
};

const changeOne = (payment: Payment, event: PaymentEvent): Payment => {
  switch (event.type) {
    case 'ordered':
    case 'heard':
      return hear({ ...payment, hasPage: event.order.hasPage }, event.order.state, event.now);
    case 'given_up':
      return { ...hear(payment, 'failed', event.now), isTold: payment.state !== 'paid' || payment.isTold };
    case 'returned':
      return { ...payment, hasReturned: true };
    case 'told':
      return { ...payment, isTold: true };
  }
};

/** All that was begun to be paid on this phone, the newest last. */
export const changePayments = (payments: Payment[], event: PaymentEvent): Payment[] => {
  const { now } = event;
  const slug = 'order' in event ? event.order.slug : event.slug;
  const next = payments.map((payment) => (payment.slug === slug ? changeOne(payment, event) : payment));
  if ('order' in event && !payments.some((payment) => payment.slug === slug)) {
    // What was over before this phone heard of it is no news.
    const isTold = event.type === 'heard' && event.order.state !== 'open';
    next.push({ ...event.order, since: now, changedAt: now, isTold });
  }
  return next.filter((payment) => isKept(payment, now));
};

/**
 * What a page may offer: to pay, to see the payment that is under way, or nothing, as it is paid. `failed` is to be told
 * before it is offered again. What the page has read after it was paid speaks for itself.
 */
export const standingOf = (payment: Payment | undefined, now: number, readAt = 0): 'offer' | Payment['state'] => {
  if (!payment) return 'offer';
  const { state, isTold, since, changedAt } = payment;
  const isOver = {
    open: now - since >= PATIENCE,
    paid: readAt > changedAt,
    // Hours later nobody knows any more which one was declined.
    failed: isTold || now - changedAt >= PATIENCE,
  };
  return isOver[state] ? 'offer' : state;
};

/** What the person wants to pay, as they see it. */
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

const isJustThis = ({ purpose, mode, sum }: Payment, wanted: Wanted) => {
  if (mode !== wanted.mode || !isSameSum(sum, wanted.sum)) return false;
  const other = wanted.purpose;
  if ('cart' in purpose || 'cart' in other)
    return 'cart' in purpose && 'cart' in other && purpose.content === other.content;
  const isSameBill = other.item === undefined ? purpose.bill === other.bill : purpose.step === other.step;
  return isSameBill && purpose.branch === other.branch && purpose.amount === other.amount;
};

/** Whoever has only looked at the gateway's page has not paid, and two bills of one amount may be one, typed twice. */
const mayBePaid = ({ purpose, mode, hasReturned }: Payment, wanted: Purpose) =>
  PAYMENT_MODES[mode].isPaidElsewhere ||
  hasReturned ||
  ('bill' in purpose && 'bill' in wanted && wanted.item === undefined && purpose.bill !== wanted.bill);

/**
 * Before anything is ordered, with the last payment for the same thing as the marketplace has it now: `see` that one, `ask`
 * whether it was paid, as the bank may still say so, or `order`.
 */
export const beforeOrder = (last: Payment | undefined, wanted: Wanted, now: number): 'see' | 'ask' | 'order' => {
  if (!last || last.state === 'failed') return 'order';
  if (last.state === 'paid') {
    const isSameBill = 'bill' in last.purpose && 'bill' in wanted.purpose && last.purpose.bill === wanted.purpose.bill;
    return isSameBill || !last.isTold ? 'see' : 'order';
  }
  if (now - last.since >= PATIENCE || !last.hasPage) return 'order';
  if (isJustThis(last, wanted)) return 'see';
  return mayBePaid(last, wanted.purpose) ? 'ask' : 'order';
};
