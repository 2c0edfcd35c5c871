import { addMinutes } from 'date-fns/addMinutes';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { type Debt, debtOf } from '@/api/orders/payments';
import { useNow } from '@/base/time/useNow';

/** How a debt stands, for a page that offers to pay it. */
export const usePayment = (debt: Debt) => {
  const payments = useOwnPayments();
  const now = useNow((time) => addMinutes(time, 1));
  return debtOf(payments, debt, now.getTime());
};
