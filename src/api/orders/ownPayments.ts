import { useQuery } from '@tanstack/react-query';
import { storedRecord } from '@/platform/storage/storedRecord';
import { invalidateCart } from '../cart/storeEditedCart';
import { apiClient } from '../client/apiClient';
import { createStore } from '../createStore';
import { queryClient } from '../queryClient';
import { requireRecord } from '../requireRecord';
import { getAuthSession, useAuthSession } from '../session/authSession';
import { gatewayPageOf } from './gatewayPageOf';
import { orderStateOf } from './orderState';
import { isPaymentMode } from './paymentModes';
import { applyOrderUpdate, type Debt, debtOf, type Payment, type PaymentOrder, pageIdsWaitingFor } from './payments';
import type { OrderResponse } from './schemas';

const stored = storedRecord('payments', { payments: [] as Payment[] });

/** Of everybody who pays with this phone. Each sees their own. */
const store = createStore({ key: 'payments', empty: { payments: [] as Payment[] }, restore: stored.read });

const change = async (work: (payments: Payment[]) => Payment[]) => {
  await store.read();
  // As it is by now: several may have waited for the first reading.
  const before = store.get();
  store.set({ payments: work(before.payments) });
  // An open order is asked for all the time, and mostly has nothing to tell.
  if (store.get() !== before) await stored.write(store.get());
};

const updatePayment = (slug: string, news: Partial<Payment>) =>
  change((payments) => payments.map((payment) => (payment.slug === slug ? { ...payment, ...news } : payment)));

/** The person has heard what came of it. */
export const markPaymentShown = (slug: string) => updatePayment(slug, { isTold: true });

/** It may have been paid just now. */
export const markPaymentTried = (slug: string) => updatePayment(slug, { triedAt: Date.now() });

/** The gateway's page has led back, whether it was paid or given up there. */
export const markGatewayLeft = (slug: string) => updatePayment(slug, { triedAt: Date.now(), isOver: true });

type Known = Pick<PaymentOrder, 'owner' | 'slug'> & Partial<PaymentOrder>;

/** Every answer about an order passes here, whoever asked. What it is for, only who has ordered it knows exactly. */
export const updatePaymentFromOrder = async ({ data: { attributes } }: OrderResponse, known: Known) => {
  const { cart_slug: cart, offline_payment_id: bill, location, payment_mode, amount, status } = attributes;
  const state = orderStateOf(status) ?? known.state;
  if (!state) return;
  const purpose = bill === undefined ? { cart } : { bill, branch: location && Number(location.id), amount };
  const mode = isPaymentMode(payment_mode) ? payment_mode : 'regular';
  const hasPage = Boolean(gatewayPageOf(attributes));
  const { payments } = await store.read();
  const wasPaid = payments.some((payment) => payment.slug === known.slug && payment.state === 'paid');
  const heard = { purpose, mode, sum: amount, hasPage, ...known, state };
  await change((before) => applyOrderUpdate(before, heard, Date.now(), known.purpose !== undefined));
  if (state !== 'paid' || wasPaid) return;
  // What is owed isn't any more what open pages have read.
  invalidateCart();
  for (const name of ['orders', 'order_item']) queryClient.invalidateQueries({ queryKey: [name] });
};

/** Nothing but the order says whether it was paid: people pay in their bank's app or with another phone. */
export const fetchOrder = async (id: string, signal?: AbortSignal) => {
  const { id: owner } = getAuthSession();
  const answer = await requireRecord(apiClient.get('/api/v3/orders/:id', { params: { id }, signal }));
  await updatePaymentFromOrder(answer, { owner, slug: id });
  return answer;
};

/** How a debt of the member who is here stands by now. */
export const readDebt = async (debt: Debt) => {
  const { payments } = await store.read();
  const { id } = getAuthSession();
  const own = payments.filter(({ owner }) => owner === id);
  return debtOf(own, debt, Date.now());
};

/** Whether a page, by the id of its order or cart, says by itself that an order was paid. */
export const isPageAboutPayment = (id: string | undefined, slug: string) =>
  id !== undefined && pageIdsWaitingFor(store.get().payments, slug).includes(id);

/** As far as this phone knows. */
export const wasPaidHere = (slug: string) => !store.get().payments.some((one) => one.slug === slug && one.isElsewhere);

/** What the member who is here has begun to pay, the newest last. */
export const useOwnPayments = () => {
  const { data: person } = useAuthSession();
  const { data } = useQuery(store.query);
  return data?.payments.filter(({ owner }) => owner && owner === person?.id) ?? [];
};
