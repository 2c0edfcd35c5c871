import { apiClient } from '../client/apiClient';
import { getAuthSession } from '../session/authSession';
import { withRecord } from '../withRecord';
import { orderStateOf } from './orderState';
import { notePayment } from './ownPayments';
import { isPaymentMode } from './paymentModes';
import type { Ordered, Purpose } from './payments';
import type { OrderResponse } from './schemas';

type Order = OrderResponse['data']['attributes'];

/** As far as an order itself tells what it is for. */
const purposeOf = ({ cart_slug = '', offline_payment_id: bill, location, amount }: Order): Purpose =>
  bill === undefined ? { cart: cart_slug } : { bill, branch: location && Number(location.id), amount };

/** Every answer about an order passes here, whoever asked. */
export const noteOrder = async (
  type: 'ordered' | 'heard',
  answer: OrderResponse,
  known: Pick<Ordered, 'owner' | 'slug'> & Partial<Ordered>,
) => {
  const { attributes } = answer.data;
  const { payment_mode: mode, amount: sum, status, payment_link } = attributes;
  const state = orderStateOf(status);
  if (state === 'unknown') return;
  await notePayment(type, {
    purpose: purposeOf(attributes),
    mode: isPaymentMode(mode) ? mode : 'regular',
    ...known,
    sum: sum ?? known.sum,
    hasPage: Boolean(payment_link),
    state,
  });
};

/** Nothing but the order says whether it was paid: people pay in their bank's app or with another phone. */
export const readOrder = async (id: string, signal?: AbortSignal) => {
  const { id: owner } = getAuthSession();
  const answer = await withRecord(apiClient.get('/api/v3/orders/:id', { params: { id }, signal }));
  await noteOrder('heard', answer, { owner, slug: id });
  return answer;
};
