import { useQuery } from '@tanstack/react-query';
import { storedRecord } from '@/platform/storage/storedRecord';
import { createStore } from '../createStore';
import { queryClient } from '../queryClient';
import { getAuthSession, useAuthSession } from '../session/authSession';
import { changePayments, isSameThing, type Ordered, type Payment, type PaymentEvent, type Purpose } from './payments';

const stored = storedRecord('payments', { payments: [] as Payment[] });

/** Of everybody who pays with this phone. Each sees their own. */
const store = createStore({ key: 'payments', empty: { payments: [] as Payment[] }, restore: stored.read });

/** What lists and pages say of purchases. */
const DEPENDENT = ['orders', 'order_item'];

const isPaid = (payments: Payment[], slug: string) =>
  payments.some((payment) => payment.slug === slug && payment.state === 'paid');

type Change<Event = PaymentEvent> = Event extends { now: number } ? Omit<Event, 'now'> : never;

const change = async (event: Change) => {
  const before = await store.read();
  store.set({ payments: changePayments(before.payments, { ...event, now: Date.now() }) });
  const next = store.get();
  // An open order is asked for all the time, and mostly has nothing to tell.
  if (next === before) return;
  const slug = 'order' in event ? event.order.slug : event.slug;
  if (isPaid(next.payments, slug) && !isPaid(before.payments, slug)) {
    for (const name of DEPENDENT) queryClient.invalidateQueries({ queryKey: [name] });
  }
  await stored.write(next);
};

export const notePayment = (type: 'ordered' | 'heard', order: Ordered) => change({ type, order });

/** The gateway has led back to the app. */
export const noteReturn = (slug: string) => change({ type: 'returned', slug });

/** Another order is about to take its place. */
export const giveUpPayment = (slug: string) => change({ type: 'given_up', slug });

/** The person has seen what came of it. */
export const markTold = (slug: string) => change({ type: 'told', slug });

/** The last payment of the member who is here for the same thing. */
export const readLastPayment = async (purpose: Purpose) => {
  const { payments } = await store.read();
  const { id } = getAuthSession();
  return payments.findLast((payment) => payment.owner === id && isSameThing(payment.purpose, purpose));
};

const NONE: Payment[] = [];

/** What the member who is here has begun to pay, the newest last. */
export const useOwnPayments = () => {
  const { data: person } = useAuthSession();
  const { data } = useQuery(store.query);
  return person?.id ? (data?.payments.filter(({ owner }) => owner === person.id) ?? NONE) : NONE;
};
