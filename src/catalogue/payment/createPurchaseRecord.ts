import { keyValueStore } from '@/platform/storage/keyValueStore';

type Keys = { toldOrders: string; count: string };

const read = async (key: string) => {
  try {
    return await keyValueStore.getItem(key);
  } catch {
    return null;
  }
};

const write = async (key: string, value: string) => {
  try {
    await keyValueStore.setItem(key, value);
  } catch {
    // The purchase goes on without it.
  }
};

const parseIds = (text: string | null): string[] => {
  try {
    const ids: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(ids) ? ids : [];
  } catch {
    return [];
  }
};

/**
 * What the phone remembers of its purchases: which orders the services were told of, since a payment page can be opened
 * again, and how many there were. Purchases online and at a branch are remembered apart.
 */
export const createPurchaseRecord = ({ toldOrders, count }: Keys) => ({
  checkAnalyticsCaptured: async (orderId: string) => parseIds(await read(toldOrders)).includes(orderId),

  markAnalyticsCaptured: async (orderId: string) => {
    const ids = parseIds(await read(toldOrders));
    if (!ids.includes(orderId)) await write(toldOrders, JSON.stringify([...ids, orderId]));
  },

  /** Counts a purchase. After the second one people are asked how they like the app. */
  handleInAppReviewForPurchase: async () => {
    const purchases = (Number.parseInt((await read(count)) ?? '0', 10) || 0) + 1;
    await write(count, String(purchases));
    return purchases === 2;
  },
});
