import { useCartSession } from '../session/cartSession';
import { useDeviceSession } from '../session/deviceSession';
import { useCartQuantity } from './useCartQuantity';

/** What the cart's badge says: 0 without a cart, or as long as nobody knows. */
export const useCartItemsCount = () => {
  const { data: cart } = useCartSession();
  const { data: device } = useDeviceSession();
  const { data } = useCartQuantity({
    params: { url: cart?.id ?? '' },
    queries: { device_id: device?.id },
    queryOptions: { enabled: Boolean(cart?.id && device?.id) },
  });
  return cart?.id ? (data?.quantity ?? 0) : 0;
};
