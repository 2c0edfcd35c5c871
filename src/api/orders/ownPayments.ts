import { useQuery } from '@tanstack/react-query';
import { storedRecord } from '@/platform/storage/storedRecord';
import { apiClient } from '../client/apiClient';
import { createStore } from '../createStore';
import { queryClient } from '../queryClient';
import { getAuthSession, useAuthSession } from '../session/authSession';
import { withRecord } from '../withRecord';
import { orderStateOf } from './orderState';
import { isPaymentMode } from './paymentModes';
import { changePayments, isSameThing, type Ordered, type Payment, type PaymentEvent, type Purpose } from './payments';
import type { OrderResponse } from './schemas';

const stored = storedRecord('payments', { payments: [] as Payment[] });

/** Of everybody who pays with this phone. Each sees their own. */
const store = createStore({ key: 'payments', empty: { payments: [] as Payment[] }, restore: stored.read });

const change = async (event: PaymentEvent) => {
  await store.read();
  // As it is by now: several may have waited for the first reading.
  const before = store.get();
  store.set({ payments: changePayments(before.payments, event, Date.now()) });
  // An open order is asked for all the time, and mostly has nothing to tell.
  if (store.get() !== before) await stored.write(store.get());
};

/** The person knows what came of it, or has given it up. */
export const markTold = (slug: string) => change({ slug, isTold: true });

export const noteReturn = (slug: string) => change({ slug, hasReturned: true });

/** What lists and pages say of purchases. */
const DEPENDENT = ['orders', 'order_item'];

type Known = Pick<Ordered, 'owner' | 'slug'> & Partial<Ordered>;

/** Every answer about an order passes here, whoever asked. What it is for, only who has ordered it knows exactly. */
export const noteOrder = async ({ data: { attributes } }: OrderResponse, known: Known) => {
  const { cart_slug: cart = '', offline_payment_id: bill, location, payment_mode, amount, status } = attributes;
  const state = orderStateOf(status) ?? known.state;
  if (!state) return;
  const purpose = bill === undefined ? { cart } : { bill, branch: location && Number(location.id), amount };
  const mode = isPaymentMode(payment_mode) ? payment_mode : 'regular';
  const { payments } = await store.read();
  const wasPaid = payments.some(({ slug, paidAt }) => slug === known.slug && paidAt);
  await change({ heard: { purpose, mode, sum: amount, ...known, state }, isNew: Boolean(known.purpose) });
  if (state !== 'paid' || wasPaid) return;
  for (const name of DEPENDENT) queryClient.invalidateQueries({ queryKey: [name] });
};

/** Nothing but the order says whether it was paid: people pay in their bank's app or with another phone. */
export const readOrder = async (id: string, signal?: AbortSignal) => {
  const { id: owner } = getAuthSession();
  const answer = await withRecord(apiClient.get('/api/v3/orders/:id', { params: { id }, signal }));
  await noteOrder(answer, { owner, slug: id });
  return answer;
};

/** The last payment of the member who is here for the same thing. */
export const readLastPayment = async (purpose: Purpose) => {
  const { payments } = await store.read();
  const { id } = getAuthSession();
  return payments.findLast((payment) => payment.owner === id && isSameThing(payment.purpose, purpose));
};

/** What the member who is here has begun to pay, the newest last. */
export const useOwnPayments = () => {
  const { data: person } = useAuthSession();
  const { data } = useQuery(store.query);
  return data?.payments.filter(({ owner }) => owner && owner === person?.id) ?? [];
};
