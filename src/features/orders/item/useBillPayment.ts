import { toOptionalNumber } from '@/api/toOptionalNumber';
import { openRoute } from '@/base/routes/navigation';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { usePayment } from '@/catalogue/payment/usePayment';
import { useWatchForPayment } from '@/catalogue/payment/useWatchForPayment';
import { openOfflinePayment } from './itemBills';

/**
 * How a bill of something bought stands, and the way to pay it or to its payment while that is open. `readAt` is when the page
 * has read what is still to pay: once any bill of the purchase is `paid` since, nothing may be offered.
 */
export const useBillPayment = (bill: CreateOfflinePaymentParams, readAt: number) => {
  const purpose = {
    item: toOptionalNumber(bill.associated_order_id),
    step: toOptionalNumber(bill.order_item_step_id),
    amount: bill.consumption,
  };
  const { paid, begun: begunPayment, tried, newest } = usePayment({ purpose, readAt });
  const ordered = newest?.purpose.step === purpose.step ? newest : undefined;
  /** Just now: an order that was given up says nothing later, as people also pay at the clinic's desk. */
  const isOrdered = !paid && (begunPayment ?? tried) !== undefined;
  // A step says by itself that it is paid.
  useWatchForPayment(ordered?.purpose ?? {}, isOrdered && !purpose.step);
  // An amount that the person types is changed only at the till, which also tells of a failure.
  const resumable = bill.preventConsumptionChange ? begunPayment : undefined;
  const source_order_item_slug = String(bill.associated_order_item_id);
  return {
    paid,
    isOrdered,
    isOpen: resumable !== undefined,
    press: () =>
      resumable
        ? openRoute('offline_payment', { screen: 'details', params: { id: resumable.slug, source_order_item_slug } })
        : openOfflinePayment({ consumption: ordered?.purpose.amount, ...bill }),
  };
};

export type BillPayment = ReturnType<typeof useBillPayment>;
