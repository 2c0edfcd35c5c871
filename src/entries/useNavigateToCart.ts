import { useCartSession } from '@/api/session/cartSession';
import { openRoute } from '@/base/routes/navigation';

/** Opens the current cart. The cart's page checks whether the member has another one by now. */
export const useNavigateToCart = () => {
  const { data: cart } = useCartSession();
  return { onPress: () => openRoute('cart', { screen: 'details', params: { id: cart?.id } }) };
};
