import { open } from '@/app/routes/moves';
import { preload } from '@/app/routes/preload';
import { getAuthSession, useAuthSession } from '../session/authSession';
import { getCartSession, useCartSession } from '../session/cartSession';
import { settleCart } from './settleCart';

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
