import { useCartSession } from '@/api/session/cartSession';
import { open } from '@/base/routes/moves';

/** Opens the cart that the app works on. Its page finds out whether a member has another one by now. */
export const useNavigateToCart = () => {
  const { data: cart } = useCartSession();
  return { onPress: () => open('cart', { screen: 'details', params: { id: cart?.id } }) };
};
