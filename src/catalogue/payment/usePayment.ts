import { useOwnPayments } from '@/api/orders/ownPayments';
import { PATIENCE, type Purpose, standingOf } from '@/api/orders/payments';
import { useNow } from '@/base/time/useNow';

/**
 * What a page may offer for what it is about: to pay, to see the payment that is under way, or what came of it. `readAt` is
 * when the page has read its record.
 */
export const usePayment = (isMeant: (purpose: Purpose, slug: string) => boolean, readAt = 0) => {
  const payment = useOwnPayments().findLast(({ purpose, slug }) => isMeant(purpose, slug));
  const now = useNow(() => (payment?.state === 'open' ? new Date(payment.since + PATIENCE) : undefined));
  // It is no earlier than the record says.
  return { payment, standing: standingOf(payment, Math.max(now.getTime(), readAt), readAt) };
};
