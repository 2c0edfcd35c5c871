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

/** The payments of all users of this phone. Each user sees only their own. */
const store = createStore({ key: 'payments', empty: { payments: [] as Payment[] }, restore: stored.read });

const change = async (work: (payments: Payment[]) => Payment[]) => {
  await store.read();
  // Read after the `await`: several changes may have waited for the store.
  const before = store.get();
  store.set({ payments: work(before.payments) });
  // Open orders are polled, and most answers change nothing: then the query cache has kept the old object.
  if (store.get() !== before) await stored.write(store.get());
};

const updatePayment = (slug: string, changes: Partial<Payment>) =>
  change((payments) => payments.map((payment) => (payment.slug === slug ? { ...payment, ...changes } : payment)));

/** The user has been told how the payment ended. */
export const markOutcomeShown = (slug: string) => updatePayment(slug, { isTold: true });

/** The user has seen the page of a failed payment: the next page that offers to pay tells them, however old the order is. */
export const announceFailedPayment = (slug: string) =>
  change((payments) =>
    payments.map((payment) =>
      // A paid order may read as something else later, such as "refunded". That is no failed payment.
      payment.slug === slug && payment.state !== 'paid' ? { ...payment, triedAt: Date.now(), isTold: false } : payment,
    ),
  );

/** The order may have been paid just now. */
export const markPaymentTried = (slug: string) => updatePayment(slug, { triedAt: Date.now() });

/** The gateway's page has returned to the app. The order was paid or cancelled there. */
export const markGatewayLeft = (slug: string) => updatePayment(slug, { triedAt: Date.now(), isOver: true });

type Known = Pick<PaymentOrder, 'owner' | 'slug'> & Partial<PaymentOrder>;

/** Updates the stored payment. Every answer about an order must pass here. `known` has the fields that only the caller knows. */
export const updatePaymentFromOrder = async ({ data: { attributes } }: OrderResponse, known: Known) => {
  const { cart_slug: cart, offline_payment_id: bill, location, payment_mode, amount, status } = attributes;
  const state = orderStateOf(status) ?? known.state;
  if (!state) return;
  const purpose = bill === undefined ? { cart } : { bill, branch: location && Number(location.id), amount };
  const mode = isPaymentMode(payment_mode) ? payment_mode : 'regular';
  const hasPage = Boolean(gatewayPageOf(attributes));
  const { payments } = await store.read();
  const wasPaid = payments.some((payment) => payment.slug === known.slug && payment.state === 'paid');
  const update = { purpose, mode, sum: amount, hasPage, ...known, state };
  await change((before) => applyOrderUpdate(before, update, Date.now(), known.purpose !== undefined));
  if (state !== 'paid' || wasPaid) return;
  // Open pages may still show that this has to be paid.
  invalidateCart();
  for (const name of ['orders', 'order_item']) queryClient.invalidateQueries({ queryKey: [name] });
};

/** Reads an order. Only the order itself shows whether it was paid: users pay in their bank's app or on another phone. */
export const fetchOrder = async (id: string, signal?: AbortSignal) => {
  const { id: owner } = getAuthSession();
  const answer = await requireRecord(apiClient.get('/api/v3/orders/:id', { params: { id }, signal }));
  await updatePaymentFromOrder(answer, { owner, slug: id });
  return answer;
};

/** The current state of a debt of the signed-in member. */
export const readDebt = async (debt: Debt) => {
  const { payments } = await store.read();
  const { id } = getAuthSession();
  const own = payments.filter(({ owner }) => owner === id);
  return debtOf(own, debt, Date.now());
};

/** Whether the page with this `id`, of an order or a cart, shows by itself that the order `slug` was paid. */
export const isPageAboutPayment = (id: string | undefined, slug: string) =>
  id !== undefined && pageIdsWaitingFor(store.get().payments, slug).includes(id);

/** Whether the order was made on this phone. Orders that the phone doesn't know count, too. */
export const wasOrderedHere = (slug: string) =>
  !store.get().payments.some((one) => one.slug === slug && one.isElsewhere);

/** The payments that the signed-in member has begun, the newest last. */
export const useOwnPayments = () => {
  const { data: session } = useAuthSession();
  const { data } = useQuery(store.query);
  return data?.payments.filter(({ owner }) => owner && owner === session?.id) ?? [];
};
