import { toOptionalNumber } from '@/api/toOptionalNumber';
import { open } from '@/base/routes/moves';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';
import { usePayment } from '@/catalogue/payment/usePayment';
import { openTill } from './itemBills';

/**
 * How a bill of something bought stands, and the way to pay it or to its payment while that is open. `readAt` is when the page
 * has read what is still to pay.
 */
export const useBillPayment = (bill: CreateOfflinePaymentParams, readAt: number) => {
  const item = toOptionalNumber(bill.associated_order_id);
  const step = toOptionalNumber(bill.order_item_step_id);
  const { payment, standing } = usePayment(
    (purpose) =>
      'bill' in purpose &&
      purpose.item === item &&
      purpose.step === step &&
      // With another price it is another bill.
      (bill.consumption === undefined || purpose.amount === bill.consumption),
    readAt,
  );
  const source_order_item_slug = String(bill.associated_order_item_id);
  /** The till says so, and goes on with the same bill. */
  const payment_id = standing === 'failed' && payment && 'bill' in payment.purpose ? payment.purpose.bill : undefined;
  return {
    standing,
    press: () =>
      payment && standing === 'open'
        ? open('offline_payment', { screen: 'details', params: { id: payment.slug, source_order_item_slug } })
        : openTill({ ...bill, payment_id }),
  };
};

export type BillPayment = ReturnType<typeof useBillPayment>;
