import type { OrderResponse } from '@/api/orders/schemas';
import type { UserResponse } from '@/api/users/schemas';
import { createPurchaseTracker } from '@/catalogue/payment/createPurchaseTracker';
import { addPurchaseOutcome, captureWalkInOrderSubmitted } from '@/events/purchaseEvents';

const trackPurchaseOnce = createPurchaseTracker({
  trackedOrders: 'OFFLINE_ORDER_ANALYTICS_CAPTURED',
  count: 'OFFLINE_PURCHASE_COUNT',
});

/** Answers whether to ask how the person likes the app. */
export const trackWalkInPurchase = (response: OrderResponse, profile: UserResponse | undefined) =>
  trackPurchaseOnce(response, () => {
    captureWalkInOrderSubmitted({ response, profile_response: profile });
    addPurchaseOutcome({ response });
  });
