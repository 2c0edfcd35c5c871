import { isVisibleYet } from './isVisibleYet';

export type OrderStatus = 'initiated' | 'complete' | 'failed';

/** What was pressed on the gateway's page, and how often the app has asked since. Nobody tells the shop who has cancelled. */
export type GatewayPress = { outcome: 'paid' | 'declined' | 'cancelled'; at: Date; reads: number };

const FORGOTTEN_AFTER_MS = 60_000;

/**
 * The bank's word reaches the shop a few seconds after the person is back in the app, so the app has to ask more than
 * once; without the app it arrives all the same.
 */
export const orderStatus = (press: GatewayPress | null, now: Date): OrderStatus => {
  if (!press || press.outcome === 'cancelled') return 'initiated';
  const isForgotten = now.getTime() - press.at.getTime() >= FORGOTTEN_AFTER_MS;
  if (!isForgotten && (press.reads === 0 || !isVisibleYet(press.at, now))) return 'initiated';
  return press.outcome === 'paid' ? 'complete' : 'failed';
};
