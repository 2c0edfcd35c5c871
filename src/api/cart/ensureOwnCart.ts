import { apiClient } from '../client/apiClient';
import { getCartSession } from '../session/cartSession';
import { adoptCurrentCart } from './adoptCurrentCart';
import { announceCartReplaced } from './cartReplacement';
import { isCartGone } from './isCartGone';
import { mergeGuestCart } from './mergeGuestCart';

/** The current cart isn't this member's: it is a guest's cart that couldn't be merged at the sign-in, or it was paid since. */
const replaceCart = async () => {
  try {
    const merged = await mergeGuestCart();
    if (merged) announceCartReplaced(merged);
  } catch (error) {
    if (!isCartGone(error)) throw error;
    await adoptCurrentCart();
  }
};

/**
 * Makes sure that the current cart belongs to the member. If it doesn't, their cart at the marketplace replaces it, if there is
 * one. Rejects if this can't be found out.
 */
export const ensureOwnCart = async () => {
  const { id } = getCartSession();
  try {
    if (id) await apiClient.get('/api/v3/carts/:id', { params: { id } });
    else await adoptCurrentCart();
  } catch (error) {
    if (!isCartGone(error)) throw error;
    if (getCartSession().id === id) await replaceCart();
  }
};
