import { isCartGone } from '@/api/cart/isCartGone';
import type { Payment } from '@/api/orders/payments';

type Seen = {
  /** Of the page's cart. */
  id: string;
  /** Of the cart that the app works on. */
  ownId: string | undefined;
  isMember: boolean;
  /** It is known that the member has no cart. */
  hasNone: boolean;
  /** Why it could not be read. */
  error: unknown;
  /** How many brands are in it, once that is known. */
  brands: number | undefined;
  /** It waits for its payment, and some marketplaces don't show it meanwhile. */
  isOrdered: boolean;
  /** What has paid it since it was read. */
  paid: Pick<Payment, 'isTold'> | undefined;
};

/**
 * What the cart's page shows. "replaced": there is none yet, it was paid, or it was a guest's or another member's, and the member
 * who is here goes on with their own. "waiting": it is the cart of a member whose session has ended, and who may sign in again.
 */
export const cartViewOf = ({ id, ownId, isMember, hasNone, error, brands, isOrdered, paid }: Seen) => {
  if (!id) return isMember && !hasNone ? 'replaced' : 'empty';
  if (paid && !paid.isTold) return 'paid';
  const isShown = brands !== undefined;
  if ((isShown && paid) || (isCartGone(error) && !(isShown && isOrdered))) {
    if (isMember) return 'replaced';
    return ownId === id ? 'empty' : 'waiting';
  }
  return brands === 0 ? 'empty' : 'cart';
};
