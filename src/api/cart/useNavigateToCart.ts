import { open } from '@/app/routes/moves';
import { preload } from '@/app/routes/preload';
import { apiClient } from '../client/apiClient';
import { getAuthSession, useAuthSession } from '../session/authSession';
import { getCartSession, updateCartSession, useCartSession } from '../session/cartSession';
import { isCartGone } from './isCartGone';
import { mergeGuestCart } from './mergeGuestCart';

/** Not this member's cart: it may be a guest's that could not be merged when they signed in. Otherwise there is none. */
const adoptCart = async () => {
  try {
    await mergeGuestCart();
  } catch (error) {
    if (isCartGone(error)) await updateCartSession({ id: undefined });
  }
};

/** Sees to it that a member's cart exists: the one remembered, or else the one that the marketplace holds for them. */
const settleCart = async () => {
  const { id } = getCartSession();
  try {
    if (id) {
      await apiClient.get('/api/v3/carts/:id', { params: { id } });
    } else {
      const { data } = await apiClient.get('/api/v3/current_cart');
      await updateCartSession({ id: data.attributes.slug });
    }
  } catch (error) {
    // After any other failure the cart's own screen offers the retry.
    if (isCartGone(error) && getCartSession().id === id) await adoptCart();
  }
};

let isOpening = false;

const openCart = async () => {
  if (isOpening) return;
  isOpening = true;
  preload('cart');
  if (getAuthSession().isAuthorized) await settleCart();
  isOpening = false;
  open('cart', { screen: 'details', params: { id: getCartSession().id } });
};

/** Opens the cart that the app works on. */
export const useNavigateToCart = () => {
  const cart = useCartSession();
  const person = useAuthSession();
  return {
    onPress: async () => {
      if (!cart.isLoading && !person.isLoading) await openCart();
    },
  };
};
