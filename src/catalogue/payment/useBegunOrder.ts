import { useQuery } from '@tanstack/react-query';
import { type BegunOrder, begunOrders } from '@/api/orders/begunOrders';
import { useOrder } from '@/api/orders/useOrder';
import { useIsInFront } from '@/elements/visit/Place';

/**
 * For pages that offer to pay: the last order that was made for the same thing. While its payment is open, the page goes on
 * asking for it, as people leave the gateway before the bank has answered.
 */
export const useBegunOrder = (isMeant: (order: BegunOrder) => boolean) => {
  const { data } = useQuery(begunOrders.query);
  const order = data?.orders.findLast(isMeant);
  const isInFront = useIsInFront();
  useOrder(order?.slug ?? '', { enabled: isInFront && order?.state === 'open', refetchInterval: 3000 });
  return order;
};
