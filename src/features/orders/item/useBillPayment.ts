import { toOptionalNumber } from '@/api/toOptionalNumber';
import { openRoute } from '@/base/routes/navigation';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { usePayment } from '@/catalogue/payment/usePayment';
import { useWatchForPayment } from '@/catalogue/payment/useWatchForPayment';
import { openOfflinePayment } from './itemBills';

/**
 * The state of a bill for a purchased item. `press` pays it, or opens its payment if one has begun. `readAt` is when
 * the page loaded the amounts due: after a later payment (`paid`) nothing may be offered until it has refetched.
 */
export const useBillPayment = (bill: CreateOfflinePaymentParams, readAt: number) => {
  const purpose = {
    item: toOptionalNumber(bill.associated_order_id),
    step: toOptionalNumber(bill.order_item_step_id),
    amount: bill.consumption,
  };
  const { paid, toShow, tried, newest } = usePayment({ purpose, readAt });
  /** Only a recent order counts: an older one may have been given up, and the bill paid at the clinic's desk. */
  const isOrdered = !paid && (toShow ?? tried) !== undefined;
  /** The purpose of the last order, unless it was for another step. */
  const last = newest?.purpose.step === purpose.step ? newest?.purpose : undefined;
  // Steps need no watching: their status shows when they are paid.
  useWatchForPayment(last ?? {}, isOrdered && !purpose.step);
  // Only a fixed amount is resumed directly. Others can be changed in the form, which also shows a failed payment.
  const isOpen = bill.preventConsumptionChange === true && toShow !== undefined;
  const source_order_item_slug = String(bill.associated_order_item_id);
  return {
    paid,
    isOrdered,
    isOpen,
    press: () =>
      isOpen
        ? openRoute('offline_payment', { screen: 'details', params: { id: toShow.slug, source_order_item_slug } })
        : openOfflinePayment({ consumption: last?.amount, ...bill }),
  };
};

export type BillPayment = ReturnType<typeof useBillPayment>;
