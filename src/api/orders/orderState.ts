export type OrderState = 'unknown' | 'open' | 'paid' | 'failed';

/** What an order's status says of its payment. */
export const orderStateOf = (status: string | undefined): OrderState => {
  if (!status) return 'unknown';
  if (status === 'initiated') return 'open';
  return status === 'complete' || status === 'success' ? 'paid' : 'failed';
};
