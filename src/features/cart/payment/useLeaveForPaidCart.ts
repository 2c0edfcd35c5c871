import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { isCartGone } from '@/api/cart/isCartGone';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { findPurchase } from '@/api/orders/findPurchase';
import { readOrder } from '@/api/orders/ownPayments';
import type { OrderPayment } from '@/catalogue/payment/useOrderPayment';
import { useIsInFront } from '@/elements/visit/Place';
import { reportError } from '@/platform/errorReports/reportError';
import { leavePaidOrder } from './leavePaidOrder';

/** A cart can be gone as soon as it has an order. Whether it was paid, only a purchase says. */
const findPaid = async (cart: string) => {
  const isGone = await apiClient.get('/api/v3/carts/:id', { params: { id: cart } }).then(() => false, isCartGone);
  const purchase = isGone && (await findPurchase({ cart }));
  return purchase ? readOrder(purchase.data.attributes.slug) : null;
};

/** Whoever has paid for a cart on another phone doesn't pay here again. */
export const useLeaveForPaidCart = (cart: string, { state }: Pick<OrderPayment, 'state'>) => {
  const isOpen = useIsInFront() && state === 'open';
  const { data: paid } = useQuery({
    queryKey: ['purchase', cart],
    queryFn: () => findPaid(cart),
    enabled: isOpen && cart !== '',
    refetchOnWindowFocus: 'always',
    ...keptFor(0),
  });
  useEffect(() => {
    if (paid) leavePaidOrder(paid.data.attributes.slug, paid).catch(reportError);
  }, [paid]);
};
