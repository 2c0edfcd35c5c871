import type { OrderResponse } from '@/api/orders/schemas';
import { storedRecord } from '@/platform/storage/storedRecord';

type Keys = { toldOrders: string; count: string };

/**
 * What the phone remembers of its purchases: which orders the services were told of, since a payment page can be opened
 * again, and how many there were. Purchases online and at a branch are remembered apart.
 */
export const createPurchaseRecord = ({ toldOrders, count }: Keys) => {
  const orders = storedRecord<string[]>(toldOrders, []);
  const purchases = storedRecord(count, 0);

  const checkAnalyticsCaptured = async (orderId: string) => (await orders.read()).includes(orderId);

  const markAnalyticsCaptured = async (orderId: string) => orders.write([...(await orders.read()), orderId]);

  /** Counts a purchase. After the second one people are asked how they like the app. */
  const handleInAppReviewForPurchase = async () => {
    const made = (await purchases.read()) + 1;
    await purchases.write(made);
    return made === 2;
  };

  /** Tells the services once an order; answers whether to ask how the person likes the app. */
  return async ({ data: { id } }: OrderResponse, tell: () => unknown) => {
    if (await checkAnalyticsCaptured(id)) return false;
    tell();
    await markAnalyticsCaptured(id);
    return handleInAppReviewForPurchase();
  };
};
