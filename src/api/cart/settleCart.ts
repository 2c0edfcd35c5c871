import { apiClient } from '../client/apiClient';
import { getCartSession } from '../session/cartSession';
import { isCartGone } from './isCartGone';
import { mergeGuestCart } from './mergeGuestCart';
import { tellSuccession } from './succession';
import { takeUpCurrentCart } from './takeUpCurrentCart';

/** Not this member's cart: a guest's that could not be merged when they signed in, or one that was paid since. */
const replaceCart = async () => {
  try {
    const merged = await mergeGuestCart();
    if (merged) tellSuccession(merged);
  } catch (error) {
    if (!isCartGone(error)) throw error;
    await takeUpCurrentCart();
  }
};

/**
 * From now on the app works on a cart that the member has: the one remembered, or else the one that the marketplace holds for
 * them, if any. Fails as long as nobody can tell.
 */
export const settleCart = async () => {
  const { id } = getCartSession();
  try {
    if (id) await apiClient.get('/api/v3/carts/:id', { params: { id } });
    else await takeUpCurrentCart();
  } catch (error) {
    if (!isCartGone(error)) throw error;
    if (getCartSession().id === id) await replaceCart();
  }
};
