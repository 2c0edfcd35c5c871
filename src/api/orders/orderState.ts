export type OrderState = 'open' | 'paid' | 'failed';

/** The state of the payment, from the order's status. */
export const orderStateOf = (status: string | undefined): OrderState | undefined => {
  if (!status) return undefined;
  if (status === 'initiated') return 'open';
  return status === 'complete' || status === 'success' ? 'paid' : 'failed';
};
