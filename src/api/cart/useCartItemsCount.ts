import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import { useCartSession } from '../session/cartSession';
import { useDeviceSession } from '../session/deviceSession';

/** The number on the cart's badge: 0 without a cart, or while the number is unknown. */
export const useCartItemsCount = () => {
  const { data: cart } = useCartSession();
  const { data: device } = useDeviceSession();
  const url = cart?.id ?? '';
  const device_id = device?.id;
  const { data } = useQuery({
    queryKey: ['cart_quantity', keyPart('url', url), keyPart('device_id', device_id)],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/carts/:url/quantity', { params: { url }, queries: { device_id }, signal }),
    enabled: Boolean(url && device_id),
    ...cacheFor(0),
  });
  return url ? (data?.quantity ?? 0) : 0;
};
