import { addMinutes } from 'date-fns/addMinutes';
import { useOwnPayments } from '@/api/orders/ownPayments';
import { type Debt, debtOf } from '@/api/orders/payments';
import { useNow } from '@/base/time/useNow';

/** The state of a debt, for a page that offers to pay it: see `debtOf`. */
export const usePayment = (debt: Debt) => {
  const payments = useOwnPayments();
  const now = useNow((time) => addMinutes(time, 1));
  return debtOf(payments, debt, now.getTime());
};
