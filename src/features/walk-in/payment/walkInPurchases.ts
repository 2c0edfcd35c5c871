import type { OrderResponse } from '@/api/orders/schemas';
import type { UserResponse } from '@/api/users/schemas';
import { createPurchaseRecord } from '@/catalogue/payment/createPurchaseRecord';
import { addPurchaseOutcome, captureWalkInOrderSubmitted } from '@/events/purchaseEvents';

const tellOnce = createPurchaseRecord({
  toldOrders: 'OFFLINE_ORDER_ANALYTICS_CAPTURED',
  count: 'OFFLINE_PURCHASE_COUNT',
});

/** Answers whether to ask how the person likes the app. */
export const tellWalkInPurchase = (response: OrderResponse, profile: UserResponse | undefined) =>
  tellOnce(response, () => {
    captureWalkInOrderSubmitted({ response, profile_response: profile });
    addPurchaseOutcome({ response });
  });
