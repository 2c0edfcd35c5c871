import { useQuery } from '@tanstack/react-query';
import { isCartGone } from '@/api/cart/isCartGone';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { findPurchase } from '@/api/orders/findPurchase';
import { updatePaymentFromOrder } from '@/api/orders/ownPayments';
import type { PaymentPurpose } from '@/api/orders/payments';
import { requireRecord } from '@/api/requireRecord';
import { getAuthSession } from '@/api/session/authSession';
import { MINUTE } from '@/base/time/units';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { remainderOf } from '../remainderOf';

/**
 * A first check: the cart is gone, or the rest of a deposit is no longer asked for. An unpaid order can cause that,
 * too, so the purchase itself must be found afterwards.
 */
const isPossiblyPaid = async ({ cart, itemSlug: id = '', step }: PaymentPurpose) => {
  if (cart) return apiClient.get('/api/v3/carts/:id', { params: { id: cart } }).then(() => false, isCartGone);
  const { data } = await requireRecord(apiClient.get('/api/v3/order_items/:id', { params: { id } }));
  const { complex_journey: journey, c2qx_payment_info: rest } = data.attributes;
  if (!journey) return !rest?.should_pay;
  const isDone = journey.steps?.some((item) => Number(item.id) === step && item.attributes.status === 'completed');
  return isDone || (journey.skipped_steps && !remainderOf(journey));
};

/** Notices when a debt is paid on another phone, so that it isn't paid here again. Polls while an order `isOpen`. */
export const useWatchForPayment = (purpose: PaymentPurpose, isOpen: boolean) => {
  const { cart, itemSlug, step } = purpose;
  const isInFront = useIsInFront();
  useQuery({
    queryKey: ['purchase', cart, itemSlug, step],
    queryFn: async () => {
      const purchase = (await isPossiblyPaid(purpose)) && (await findPurchase(purpose));
      if (!purchase) return false;
      const { id: owner } = getAuthSession();
      await updatePaymentFromOrder(purchase, {
        owner,
        purpose,
        slug: purchase.data.attributes.slug,
        isElsewhere: true,
      });
      return true;
    },
    enabled: isOpen && isInFront && Boolean(cart || itemSlug),
    refetchInterval: MINUTE,
    refetchOnWindowFocus: 'always',
    ...cacheFor(0),
  });
};
