import { isRecent } from '@/base/time/isRecent';
import type { OrderState } from './orderState';
import type { PaymentMode } from './paymentModes';

type Cart = { cart?: string; content?: string };

/** The amount before a coupon, `isFixed` if nobody may change it; what was bought that it belongs to, and its step. */
type Bill = {
  bill?: number;
  branch?: number;
  amount?: number;
  isFixed?: boolean;
  item?: number;
  itemSlug?: string;
  step?: number;
};

/** What is paid: a cart with what is in it, or a bill at a branch. Ids and sums only, as it is kept on the phone. */
export type PaymentPurpose = Cart & Bill;

/** An order as the marketplace has it, of the member who made it. */
export type PaymentOrder = {
  owner: string;
  purpose: PaymentPurpose;
  mode: PaymentMode;
  sum?: number;
  slug: string;
  state: OrderState;
  /** `false` while the marketplace names no page where it can be paid. */
  hasPage?: boolean;
  /** Made on another phone. */
  isElsewhere?: boolean;
};

export type Payment = PaymentOrder & {
  since: number;
  /** The last sign that it may have been paid: its code was seen, or its card page had gone on. 0 without any. */
  triedAt: number;
  /** The gateway's page has led back to the app, and has nothing more to offer. */
  isOver?: boolean;
  paidAt?: number;
  /** The person has heard what came of it. That it was paid after all is news again. */
  isTold: boolean;
};

/** After this long no bank says any more that something was paid, and the gateway's page is too old to pay there. */
const PAYABLE_FOR_MS = 10 * 60_000;

/** So long the marketplace may take to name an order's page, or to strike out what was paid. */
const SETTLING_MS = 30_000;

const KEPT_FOR_MS = 7 * 86_400_000;

/**
 * All that was begun to be paid on this phone, the newest last, after an answer about an order. It `isNew` to who has just
 * made it; what was over before this phone heard of it is no news.
 */
export const applyOrderUpdate = (payments: Payment[], heard: PaymentOrder, now: number, isNew = false): Payment[] => {
  const recent = payments.filter(({ since }) => now - since < KEPT_FOR_MS);
  const { slug, state, hasPage } = heard;
  const known = recent.find((payment) => payment.slug === slug);
  if (known?.state === 'paid') return recent;
  const isPaid = state === 'paid';
  if (!known) {
    const isTold = state !== 'open' && !isNew;
    return [...recent, { ...heard, since: now, triedAt: 0, paidAt: isPaid && isNew ? now : undefined, isTold }];
  }
  const next = isPaid ? { ...known, state, paidAt: now, isTold: false } : { ...known, state, hasPage };
  return recent.map((payment) => (payment === known ? next : payment));
};

/** A purchase is one debt with all its steps. Two bills of one amount at one desk may be one that was typed twice. */
const isSameDebt = (one: PaymentPurpose, other: PaymentPurpose) => {
  const isShared = (name: keyof PaymentPurpose) => one[name] !== undefined && one[name] === other[name];
  if (one.item !== undefined || other.item !== undefined) return isShared('item');
  return isShared('cart') || isShared('bill') || (isShared('branch') && isShared('amount'));
};

/**
 * The ids of the orders and carts whose pages wait for an order's debt to be paid. Another order that was paid itself may have
 * been for another bill.
 */
export const pageIdsWaitingFor = (payments: Payment[], slug: string) => {
  const debt = payments.find((payment) => payment.slug === slug)?.purpose ?? {};
  return payments
    .filter((one) => one.slug === slug || (one.state !== 'paid' && isSameDebt(one.purpose, debt)))
    .flatMap((one) => [one.slug, one.purpose.cart]);
};

/** Whether two ids or sums are the same, as far as both are known. */
export const isSameIfKnown = (one: number | undefined, other: number | undefined) =>
  one === undefined || other === undefined || Math.abs(one - other) < 0.005;

/** What somebody asks about: what is to be paid, and when they or their page have read that it is owed. */
export type Debt = { purpose: PaymentPurpose; mode?: PaymentMode; sum?: number; readAt: number };

const isFresh = (time: number, now: number) => isRecent(time, PAYABLE_FOR_MS, now);

/** Its page at the gateway can still be shown. */
const isPayable = ({ state, isOver, hasPage, since }: Payment, now: number) =>
  state === 'open' && !isOver && isFresh(since, now) && (hasPage !== false || now - since < SETTLING_MS);

/** It may have been paid. */
const isTried = ({ state, triedAt }: Payment, now: number) => state === 'open' && isFresh(triedAt, now);

/** It came to nothing, and the person hasn't heard so. */
const isNews = ({ state, isTold, since, triedAt }: Payment, now: number) =>
  state === 'failed' && !isTold && isFresh(Math.max(since, triedAt), now);

/** It was paid after the debt was read, or the marketplace may still ask for it. Bills at a desk people read for themselves. */
const isPaidSince = ({ purpose, paidAt }: Payment, { purpose: { item, step = purpose.step }, readAt }: Debt) =>
  paidAt !== undefined && paidAt + (item !== undefined && step === purpose.step ? SETTLING_MS : 0) > readAt;

/** It is for the very same. Each till makes a bill of its own. */
const isFor = ({ purpose, ...order }: Payment, { purpose: wanted, mode = order.mode, sum }: Debt) =>
  mode === order.mode &&
  isSameIfKnown(sum, order.sum) &&
  purpose.content === wanted.content &&
  purpose.step === wanted.step &&
  isSameIfKnown(purpose.branch, wanted.branch) &&
  isSameIfKnown(purpose.amount, wanted.amount);

/** The next bill at a desk may have the same amount: once the first may be paid, only the person can tell them apart. */
const isUnclear = (order: Payment, { purpose: { bill } }: Debt, now: number) =>
  isTried(order, now) && order.purpose.item === undefined && order.purpose.bill !== bill;

/**
 * How a debt stands. It may have several orders, and each can still be paid, whatever the person has given up: so nobody asks
 * about one order alone.
 */
export const debtOf = (payments: Payment[], debt: Debt, now: number) => {
  // The phone's clock may have been ahead when it was ordered.
  const all = payments.filter(
    ({ purpose, since }) => since - now < PAYABLE_FOR_MS && isSameDebt(purpose, debt.purpose),
  );
  const lastPaidAt = Math.max(0, ...all.map(({ paidAt = 0 }) => paidAt));
  const unpaid = all.filter(({ since }) => since > lastPaidAt);
  const last = unpaid.slice(-1);
  const paid = all.findLast((order) => isPaidSince(order, debt));
  const begun = last.find((order) => isPayable(order, now) && isFor(order, debt) && !isUnclear(order, debt, now));
  return {
    /** Nothing is offered until what is owed was read anew. */
    paid,
    /** The last one that wasn't paid, however long ago. */
    newest: last[0],
    /** To be seen in place of another order. */
    begun: paid ?? begun,
    /** May have been paid: only the person knows. */
    tried: unpaid.findLast((order) => isTried(order, now)),
    /** To be told before it is offered again. */
    failed: last.find((order) => isNews(order, now)),
  };
};
