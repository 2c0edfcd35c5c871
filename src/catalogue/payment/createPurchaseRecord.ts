import { storedRecord } from '@/platform/storage/storedRecord';

type Keys = { toldOrders: string; count: string };

/**
 * What the phone remembers of its purchases: which orders the services were told of, since a payment page can be opened
 * again, and how many there were. Purchases online and at a branch are remembered apart.
 */
export const createPurchaseRecord = ({ toldOrders, count }: Keys) => {
  const orders = storedRecord<string[]>(toldOrders, []);
  const purchases = storedRecord(count, 0);

  return {
    checkAnalyticsCaptured: async (orderId: string) => (await orders.read()).includes(orderId),

    markAnalyticsCaptured: async (orderId: string) => {
      const ids = await orders.read();
      if (!ids.includes(orderId)) await orders.write([...ids, orderId]);
    },

    /** Counts a purchase. After the second one people are asked how they like the app. */
    handleInAppReviewForPurchase: async () => {
      const made = (await purchases.read()) + 1;
      await purchases.write(made);
      return made === 2;
    },
  };
};
