import { reportError } from '@/platform/errorReports/reportError';
import { apiClient } from '../client/apiClient';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { isCartGone } from './isCartGone';
import { mergeGuestCart } from './mergeGuestCart';
import { tellSuccession } from './succession';
import { takeUpCurrentCart } from './takeUpCurrentCart';

/** Not this member's cart: a guest's that could not be merged when they signed in, or one that was paid since. */
const replaceCart = async (gone: string | undefined) => {
  try {
    const merged = await mergeGuestCart();
    if (merged) tellSuccession(merged);
  } catch (error) {
    if (!isCartGone(error)) return;
    await takeUpCurrentCart().catch(async (failure) => {
      reportError(failure);
      if (getCartSession().id === gone) await updateCartSession({ id: undefined });
    });
  }
};

/** Sees to it that a member's cart exists: the one remembered, or else the one that the marketplace holds for them. */
export const settleCart = async () => {
  const { id } = getCartSession();
  try {
    if (id) await apiClient.get('/api/v3/carts/:id', { params: { id } });
    else await takeUpCurrentCart();
  } catch (error) {
    // After any other failure the cart's own screen offers the retry.
    if (isCartGone(error) && getCartSession().id === id) await replaceCart(id);
  }
};
