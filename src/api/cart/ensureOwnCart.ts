import { apiClient } from '../client/apiClient';
import { getCartSession } from '../session/cartSession';
import { adoptCurrentCart } from './adoptCurrentCart';
import { announceCartReplaced } from './cartReplacement';
import { isCartGone } from './isCartGone';
import { mergeGuestCart } from './mergeGuestCart';

/** Not this member's cart: a guest's that could not be merged when they signed in, or one that was paid since. */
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
 * From now on the app works on a cart that the member has: the one remembered, or else the one that the marketplace holds for
 * them, if any. Fails as long as nobody can tell.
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
