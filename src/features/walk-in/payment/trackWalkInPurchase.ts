import type { OrderResponse } from '@/api/orders/schemas';
import type { UserResponse } from '@/api/users/schemas';
import { createPurchaseTracker } from '@/catalogue/payment/createPurchaseTracker';
import { addPurchaseOutcome, captureWalkInOrderSubmitted } from '@/events/purchaseEvents';

const trackPurchaseOnce = createPurchaseTracker({
  trackedOrders: 'OFFLINE_ORDER_ANALYTICS_CAPTURED',
  count: 'OFFLINE_PURCHASE_COUNT',
});

/** Reports a purchase once. Resolves to whether the user should be asked to rate the app. */
export const trackWalkInPurchase = (response: OrderResponse, profile: UserResponse | undefined) =>
  trackPurchaseOnce(response, () => {
    captureWalkInOrderSubmitted({ response, profile_response: profile });
    addPurchaseOutcome({ response });
  });
