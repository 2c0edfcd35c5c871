import type { OrderResponse } from '@/api/orders/schemas';
import { storedRecord } from '@/platform/storage/storedRecord';

type Keys = { trackedOrders: string; count: string };

/**
 * Counts purchases, and remembers which were reported to the analytics services: a payment page can be opened again.
 * Online and walk-in purchases are stored under separate keys.
 */
export const createPurchaseTracker = ({ trackedOrders, count }: Keys) => {
  const orders = storedRecord<string[]>(trackedOrders, []);
  const purchases = storedRecord(count, 0);

  /** Reports each order once. Resolves to `true` after the second purchase: then the user is asked to rate the app. */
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
