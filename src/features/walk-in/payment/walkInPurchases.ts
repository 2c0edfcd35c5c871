import type { OrderResponse } from '@/api/orders/schemas';
import type { UserResponse } from '@/api/users/schemas';
import { createPurchaseRecord } from '@/catalogue/payment/createPurchaseRecord';
import { addPurchaseOutcome, captureWalkInOrderSubmitted } from '@/events/purchaseEvents';

const { checkAnalyticsCaptured, markAnalyticsCaptured, handleInAppReviewForPurchase } = createPurchaseRecord({
  toldOrders: 'OFFLINE_ORDER_ANALYTICS_CAPTURED',
  count: 'OFFLINE_PURCHASE_COUNT',
});

/** Tells the services once an order; answers whether to ask how the person likes the app. */
export const tellWalkInPurchase = async (response: OrderResponse, profile: UserResponse | undefined) => {
  if (await checkAnalyticsCaptured(response.data.id)) return false;
  captureWalkInOrderSubmitted({ response, profile_response: profile });
  addPurchaseOutcome({ response });
  await markAnalyticsCaptured(response.data.id);
  return handleInAppReviewForPurchase();
};
