import { isRecent } from '@/base/time/isRecent';
import { DAY, MINUTE } from '@/base/time/units';
import type { OrderState } from './orderState';
import type { PaymentMode } from './paymentModes';

type Cart = { cart?: string; content?: string };

/** `amount`: before a coupon, and `isFixed` if nobody may change it. `item`, `step`: the earlier purchase that it pays for. */
type Bill = {
  bill?: number;
  branch?: number;
  amount?: number;
  isFixed?: boolean;
  item?: number;
  itemSlug?: string;
  step?: number;
};

/** The purpose of a payment: a cart with its content, or a bill at a branch. Only ids and sums, as it is stored on the phone. */
export type PaymentPurpose = Cart & Bill;

/** An order at the marketplace, and the member who has made it. */
export type PaymentOrder = {
  owner: string;
  purpose: PaymentPurpose;
  mode: PaymentMode;
  sum?: number;
  slug: string;
  state: OrderState;
  /** `false` while the marketplace hasn't named a page where the order can be paid. */
  hasPage?: boolean;
  /** The order was made on another phone. */
  isElsewhere?: boolean;
};

/** Phones keep payments under these field names, so a renamed field is missing in payments from an earlier version. */
export type Payment = PaymentOrder & {
  since: number;
  /** When the order may last have been paid: its QR code was shown, or the user went on from the card page. 0 if never. */
  triedAt: number;
  /** The gateway's page has returned to the app, and can't be used again. */
  isOver?: boolean;
  paidAt?: number;
  /** The user knows how the payment ended. If it is paid after all, they have to be told again. */
  isTold: boolean;
};

/** After this time banks no longer confirm a payment, and the gateway's page has expired. */
const PAYABLE_FOR_MS = 10 * MINUTE;

/** The marketplace may need this long to name an order's page, or to stop asking for what was paid. */
const SETTLING_MS = 30_000;

const KEPT_FOR_MS = 7 * DAY;

/**
 * Returns all payments that were begun on this phone, the newest last, after an answer about an order. `isNew`: this phone has
 * just created the order, so a result that is already final is still shown.
 */
export const applyOrderUpdate = (payments: Payment[], update: PaymentOrder, now: number, isNew = false): Payment[] => {
  const recent = payments.filter(({ since }) => now - since < KEPT_FOR_MS);
  const { slug, state, hasPage } = update;
  const known = recent.find((payment) => payment.slug === slug);
  if (known?.state === 'paid') return recent;
  const isPaid = state === 'paid';
  if (!known) {
    const isTold = state !== 'open' && !isNew;
    return [...recent, { ...update, since: now, triedAt: 0, paidAt: isPaid && isNew ? now : undefined, isTold }];
  }
  const next = isPaid ? { ...known, state, paidAt: now, isTold: false } : { ...known, state, hasPage };
  return recent.map((payment) => (payment === known ? next : payment));
};

/** All steps of a purchase are one debt. Two bills with the same branch and amount may be one that was typed twice. */
const isSameDebt = (one: PaymentPurpose, other: PaymentPurpose) => {
  const isShared = (name: keyof PaymentPurpose) => one[name] !== undefined && one[name] === other[name];
  if (one.item !== undefined || other.item !== undefined) return isShared('item');
  return isShared('cart') || isShared('bill') || (isShared('branch') && isShared('amount'));
};

/**
 * The ids of the orders and carts whose pages wait until this order's debt is paid. Other orders that are already paid don't
 * count: they may have been for another bill.
 */
export const pageIdsWaitingFor = (payments: Payment[], slug: string) => {
  const debt = payments.find((payment) => payment.slug === slug)?.purpose ?? {};
  return payments
    .filter((one) => one.slug === slug || (one.state !== 'paid' && isSameDebt(one.purpose, debt)))
    .flatMap((one) => [one.slug, one.purpose.cart]);
};

/** Whether two ids or sums are equal. An unknown one equals any other. */
export const isSameIfKnown = (one: number | undefined, other: number | undefined) =>
  one === undefined || other === undefined || Math.abs(one - other) < 0.005;

/** Something that has to be paid. `readAt` is when the page loaded it, or when the user read it on a bill. */
export type Debt = { purpose: PaymentPurpose; mode?: PaymentMode; sum?: number; readAt: number };

const isFresh = (time: number, now: number) => isRecent(time, PAYABLE_FOR_MS, now);

/** The gateway's page can still be used. */
const isPayable = ({ state, isOver, hasPage, since }: Payment, now: number) =>
  state === 'open' && !isOver && isFresh(since, now) && (hasPage !== false || now - since < SETTLING_MS);

/** The bank hasn't confirmed it yet. */
const mayBePaid = ({ state, triedAt }: Payment, now: number) => state === 'open' && isFresh(triedAt, now);

const hasUnseenFailure = ({ state, isTold, since, triedAt }: Payment, now: number) =>
  state === 'failed' && !isTold && isFresh(Math.max(since, triedAt), now);

/** The order was paid after the debt was read. */
const hasPaid = ({ purpose, paidAt }: Payment, { purpose: owed, readAt }: Debt) => {
  if (paidAt === undefined) return false;
  const isSameStep = owed.item !== undefined && (owed.step === undefined || owed.step === purpose.step);
  // The marketplace may ask for a paid step of a purchase a little longer.
  return paidAt + (isSameStep ? SETTLING_MS : 0) > readAt;
};

/** The order is for exactly what is owed. `bill` isn't compared: each time the payment page is opened, it creates a new one. */
const isForSame = ({ purpose, mode, sum }: Payment, { purpose: owed, ...debt }: Debt) =>
  (debt.mode === undefined || debt.mode === mode) &&
  isSameIfKnown(debt.sum, sum) &&
  purpose.content === owed.content &&
  purpose.step === owed.step &&
  isSameIfKnown(purpose.branch, owed.branch) &&
  isSameIfKnown(purpose.amount, owed.amount);

/** The next bill at a branch may have the same amount. If the first may be paid, only the user can tell them apart. */
const mayBeForOtherBill = (order: Payment, { purpose: owed }: Debt, now: number) =>
  mayBePaid(order, now) && order.purpose.item === undefined && order.purpose.bill !== owed.bill;

/**
 * The state of a debt. It may have several orders, and each of them can still be paid, even if the user has given it up: so never
 * look at one order alone.
 */
export const debtOf = (payments: Payment[], debt: Debt, now: number) => {
  // The phone's clock may have been ahead when the order was made.
  const all = payments.filter(
    ({ purpose, since }) => since - now < PAYABLE_FOR_MS && isSameDebt(purpose, debt.purpose),
  );
  const lastPaidAt = Math.max(0, ...all.map(({ paidAt = 0 }) => paidAt));
  const unpaid = all.filter(({ since }) => since > lastPaidAt);
  const newest = unpaid.at(-1);
  const paid = all.findLast((order) => hasPaid(order, debt));
  const canResume =
    newest && isPayable(newest, now) && isForSame(newest, debt) && !mayBeForOtherBill(newest, debt, now);
  return {
    /** The order that has paid the debt. Offer no payment until the page has loaded again what is owed. */
    paid,
    /** The newest unpaid order, however old. */
    newest,
    /** The order to show in place of creating another one: it is paid, or can still be paid. */
    toShow: paid ?? (canResume ? newest : undefined),
    /** An order that may have been paid: ask the user. */
    tried: unpaid.findLast((order) => mayBePaid(order, now)),
    /** A failed order. Tell the user before they can pay again. */
    failed: newest && hasUnseenFailure(newest, now) ? newest : undefined,
  };
};
