import { isVisibleYet } from './isVisibleYet';

export type OrderStatus = 'initiated' | 'complete' | 'failed';

/**
 * The button that was pressed on the gateway's page, and how often the app has asked for the order since. The shop isn't told of
 * a cancelled payment.
 */
export type GatewayPress = { outcome: 'paid' | 'declined' | 'cancelled'; at: Date; reads: number };

const FORGOTTEN_AFTER_MS = 60_000;

/**
 * The shop gets the bank's answer a few seconds after the user has returned to the app, so the app has to ask more than once. If
 * the app doesn't ask at all, the answer still arrives after a minute.
 */
export const orderStatus = (press: GatewayPress | null, now: Date): OrderStatus => {
  if (!press || press.outcome === 'cancelled') return 'initiated';
  const isForgotten = now.getTime() - press.at.getTime() >= FORGOTTEN_AFTER_MS;
  if (!isForgotten && (press.reads === 0 || !isVisibleYet(press.at, now))) return 'initiated';
  return press.outcome === 'paid' ? 'complete' : 'failed';
};
