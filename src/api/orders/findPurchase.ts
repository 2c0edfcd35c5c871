import { apiClient } from '../client/apiClient';
import { withRecord } from '../withRecord';
import type { Purpose } from './payments';
import { readOrders } from './readOrders';

/** The newest purchase, if it has paid this cart or bill: only its own page says what it was for. */
export const findPurchase = async ({ cart, bill }: Purpose) => {
  const [newest] = (await readOrders()).data;
  if (!newest) return undefined;
  const order = await withRecord(apiClient.get('/api/v3/orders/:id', { params: { id: newest.attributes.slug } }));
  const { cart_slug, offline_payment_id } = order.data.attributes;
  const isMeant = cart ? cart_slug === cart : offline_payment_id === bill;
  return isMeant ? order : undefined;
};
