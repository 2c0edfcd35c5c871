import type { OrderResponse } from '@/api/orders/schemas';
import { storedRecord } from '@/platform/storage/storedRecord';

type Keys = { trackedOrders: string; count: string };

/**
 * What the phone remembers of its purchases: which orders the services were told of, since a payment page can be opened
 * again, and how many there were. Purchases online and at a branch are remembered apart.
 */
export const createPurchaseTracker = ({ trackedOrders, count }: Keys) => {
  const orders = storedRecord<string[]>(trackedOrders, []);
  const purchases = storedRecord(count, 0);

  /** Tells the services once an order; answers whether to ask how people like the app, as after their second purchase. */
  return async ({ data: { id } }: OrderResponse, track: () => unknown) => {
    const tracked = await orders.read();
    if (tracked.includes(id)) return false;
    track();
    await orders.write([...tracked, id]);
    const made = (await purchases.read()) + 1;
    await purchases.write(made);
    return made === 2;
  };
};
