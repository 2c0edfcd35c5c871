import { apiClient } from '../client/apiClient';
import { needed } from '../client/writeOnce';
import type { OrderResponse } from './schemas';

/**
 * After a lost answer: the newest order, if it is the one that was meant. Only what is paid counts. An order that waits
 * for its payment can't be found, and nothing comes of it: the next press makes the one that gets paid.
 */
export const findOrder = async (isMeant: (order: OrderResponse['data']['attributes']) => boolean) => {
  const { data: orders } = await apiClient.get('/api/v3/orders');
  const [newest] = needed(orders);
  if (!newest) return undefined;
  const order = await apiClient.get('/api/v3/orders/:id', { params: { id: newest.attributes.slug } });
  return isMeant(order.data.attributes) ? order : undefined;
};
