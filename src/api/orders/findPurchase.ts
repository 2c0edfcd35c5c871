import { apiClient } from '../client/apiClient';
import { needed } from '../client/writeOnce';
import type { Purpose } from './payments';

/** The newest purchase, if it has paid this cart or bill: only its own page says what it was for. */
export const findPurchase = async ({ cart, bill }: Purpose) => {
  const { data: orders } = await apiClient.get('/api/v3/orders');
  const [newest] = needed(orders);
  if (!newest) return undefined;
  const order = await apiClient.get('/api/v3/orders/:id', { params: { id: newest.attributes.slug } });
  const { cart_slug, offline_payment_id } = order.data.attributes;
  const isMeant = cart ? cart_slug === cart : offline_payment_id === bill;
  return isMeant ? order : undefined;
};
