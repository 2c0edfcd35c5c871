import { changeRoutes } from '@/app/routes/changeRoutes';
import { apiClient } from '../client/apiClient';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { getDeviceSession } from '../session/deviceSession';
import { getUserLocation } from '../session/geolocation';

type Params = { id?: string; cart_id?: string };

/** Pages over the guest's cart go on with the member's. */
const followCart = (from: string, to: string) => {
  changeRoutes(({ params }) => (params as Params | undefined)?.id === from, { id: to });
  changeRoutes(({ params }) => (params as Params | undefined)?.cart_id === from, { cart_id: to });
};

/**
 * Takes what a guest has put into the cart over into the account that has just signed in. The person is signed in by
 * then, so no trouble here may stop anything: the guest's cart stays where it is.
 */
export const mergeGuestCart = async () => {
  const { id } = getCartSession();
  if (!id) return undefined;
  const { id: device_id } = getDeviceSession();
  try {
    const guest = await apiClient.get('/api/v3/carts/:id', { params: { id }, queries: { device_id } });
    const { slug: cart_url, temporary } = guest.data.attributes;
    const merged = await apiClient.put(
      '/api/v3/current_cart',
      { cart_url, device_id },
      { queries: { user_location: getUserLocation() } },
    );
    const { slug } = merged.data.attributes;
    if (!slug) return undefined;
    await updateCartSession({ id: slug });
    if (!temporary) followCart(id, slug);
    return slug;
  } catch {
    return undefined;
  }
};
