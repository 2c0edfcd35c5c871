import { useCartSession } from '@/api/session/cartSession';
import { openRoute } from '@/base/routes/navigation';

/** Opens the cart that the app works on. Its page finds out whether a member has another one by now. */
export const useNavigateToCart = () => {
  const { data: cart } = useCartSession();
  return { onPress: () => openRoute('cart', { screen: 'details', params: { id: cart?.id } }) };
};
