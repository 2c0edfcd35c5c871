import { isCartGone } from '@/api/cart/isCartGone';
import type { Payment } from '@/api/orders/payments';

type Seen = {
  /** The id of the cart that the page is about. */
  id: string;
  /** The id of the cart that the app currently uses. */
  ownId: string | undefined;
  isMember: boolean;
  /** The member is known to have no cart. */
  hasNone: boolean;
  /** Why the cart could not be loaded. */
  error: unknown;
  /** The number of brands in the cart, once it has loaded. */
  brands: number | undefined;
  /** The cart's order is waiting for its payment. The marketplace may hide the cart meanwhile. */
  isOrdered: boolean;
  /** The payment of this cart, if it was paid after it had loaded. */
  paid: Pick<Payment, 'isTold'> | undefined;
};

/**
 * What the cart's page shows. "paid": it was just paid, and the user is about to be told. "replaced": this cart was
 * paid, or isn't the member's: their own has to be found. "waiting": it is the cart of a member whose session has
 * expired, and who may sign in again.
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
