export type OrderState = 'open' | 'paid' | 'failed';

/** What an order's status says of its payment, if there is one. */
export const orderStateOf = (status: string | undefined): OrderState | undefined => {
  if (!status) return undefined;
  if (status === 'initiated') return 'open';
  return status === 'complete' || status === 'success' ? 'paid' : 'failed';
};
