import type { OrderItemResponse } from '@/api/orders/schemas';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { useBegunOrder } from '@/catalogue/payment/useBegunOrder';
import { useNavigateToOfflinePayment } from '@/entries/useNavigateToOfflinePayment';

/** The bills at a branch that belong to something bought. */
export const useItemPayments = (item: OrderItemResponse['data'] | undefined) => {
  const { slug, branch_id, brand_id, c2qx_payment_info: rest } = item?.attributes ?? {};
  const bill = { associated_order_id: item?.id, associated_order_item_id: slug, skipBranchSelection: true };
  const order = useBegunOrder(({ bill }) => bill?.itemId !== undefined && bill.itemId === toOptionalNumber(item?.id));
  const journey = {
    ...bill,
    branch_id: branch_id,
    brand_id: brand_id,
    isCouponAvailable: false,
  };
  const step = useNavigateToOfflinePayment({ ...journey, preventConsumptionChange: true });
  const remainder = useNavigateToOfflinePayment(journey);
  const deposit = useNavigateToOfflinePayment({
    ...bill,
    branch_id: rest?.branch_id,
    brand_id: rest?.brand_id,
  });
  return {
    isPaying: (stepId?: string | number) => order?.state === 'open' && order.bill?.stepId === toOptionalNumber(stepId),
    payStep: step.onPressWithStep,
    payRemainder: remainder.onPressWithStep,
    payRest: deposit.onPress,
  };
};
