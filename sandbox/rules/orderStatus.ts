export type OrderStatus = 'initiated' | 'complete' | 'failed';

/** What was pressed on the gateway's page, and how often the app has asked since. Nobody tells the shop who has cancelled. */
export type GatewayPress = { outcome: 'paid' | 'declined' | 'cancelled'; at: Date; reads: number };

const BANK_TAKES = 2500;
const FORGOTTEN_AFTER = 60_000;

/**
 * The bank's word reaches the shop a few seconds after the person is back in the app, so the app has to ask more than
 * once; without the app it arrives all the same.
 */
export const orderStatus = (press: GatewayPress | null, now: Date): OrderStatus => {
  const waited = press ? now.getTime() - press.at.getTime() : 0;
  const hasArrived = press !== null && (press.reads > 0 ? waited >= BANK_TAKES : waited >= FORGOTTEN_AFTER);
  if (!hasArrived || press.outcome === 'cancelled') return 'initiated';
  return press.outcome === 'paid' ? 'complete' : 'failed';
};
