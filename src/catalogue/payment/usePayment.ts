import { useOwnPayments } from '@/api/orders/ownPayments';
import { type Debt, debtOf, PATIENCE } from '@/api/orders/payments';
import { useNow } from '@/base/time/useNow';

/** How a debt stands, for a page that offers to pay it. */
export const usePayment = (debt: Debt) => {
  const payments = useOwnPayments();
  const debtAt = (time: Date) => debtOf(payments, debt, time.getTime());
  const now = useNow((time) => {
    const { open } = debtAt(time);
    return open && new Date(open.since + PATIENCE);
  });
  return debtAt(now);
};
