import { createPurchaseRecord } from '@/catalogue/payment/createPurchaseRecord';

export const { checkAnalyticsCaptured, markAnalyticsCaptured, handleInAppReviewForPurchase } = createPurchaseRecord({
  toldOrders: 'ORDER_ANALYTICS_CAPTURED',
  count: 'PURCHASE_COUNT',
});
