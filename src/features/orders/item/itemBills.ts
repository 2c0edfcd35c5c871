import type { OrderItemResponse } from '@/api/orders/schemas';
import { openRoute } from '@/base/routes/navigation';
import type { CreateOfflinePaymentParams } from '@/base/routes/params';

type Id = number | string;

/** The bills that can be paid at a branch for a purchased item, as parameters of the payment form. */
export const itemBills = ({ id, attributes }: OrderItemResponse['data']) => {
  const { slug, branch_id, brand_id, c2qx_payment_info: rest } = attributes;
  const bill = { associated_order_id: id, associated_order_item_id: slug, skipBranchSelection: true };
  const journey = { ...bill, branch_id, brand_id, isCouponAvailable: false };
  return {
    /** The rest after a deposit. */
    rest: { ...bill, branch_id: rest?.branch_id, brand_id: rest?.brand_id },
    step: (order_item_step_id: Id, consumption: number) => ({
      ...journey,
      order_item_step_id,
      consumption,
      preventConsumptionChange: true,
    }),
    /** The rest of a journey, up to this step. The user enters the amount. */
    remainder: (order_item_step_id: Id) => ({ ...journey, order_item_step_id }),
  };
};

export type ItemBills = ReturnType<typeof itemBills>;

export const openOfflinePayment = (params: CreateOfflinePaymentParams) =>
  openRoute('offline_payment', { screen: 'create', params });
