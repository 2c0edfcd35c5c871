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
 * What the cart's page shows. "paid": it was just paid, and the user is about to be told. "searching": the page has
 * no cart, or one that was paid or is gone, so the member's current cart has to be found. "waiting": it is the cart of a
 * member whose session has expired, and who may sign in again.
 */
export const cartViewOf = ({ id, ownId, isMember, hasNone, error, brands, isOrdered, paid }: Seen) => {
  if (!id) return isMember && !hasNone ? 'searching' : 'empty';
  if (paid && !paid.isTold) return 'paid';
  const isShown = brands !== undefined;
  const isPaid = isShown && paid !== undefined;
  const isGone = isCartGone(error) && !(isShown && isOrdered);
  if (isPaid || isGone) {
    if (isMember) return 'searching';
    return ownId === id ? 'empty' : 'waiting';
  }
  return brands === 0 ? 'empty' : 'cart';
};
