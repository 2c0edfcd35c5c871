import { apiClient } from '../client/apiClient';
import { requireRecord } from '../requireRecord';
import { readCartSession, updateCartSession } from '../session/cartSession';
import { readDeviceSession } from '../session/deviceSession';
import { getUserLocation } from '../session/geolocation';
import { rejectIfSignedOut } from '../session/guestParams';
import type { CartReplacement } from './cartReplacement';
import { isReselectAddons } from './isReselectAddons';
import type { CartResponse } from './schemas';

/** A cart with withdrawn add-ons can't be read until the user has chosen others, but it exists. */
const findGuestCart = async (id: string, device_id: string | undefined) => {
  try {
    const asked = apiClient.get('/api/v3/carts/:id', { params: { id }, queries: { device_id } });
    return (await requireRecord(asked, 'slug')).data.attributes;
  } catch (error) {
    if (isReselectAddons(error)) return { slug: id, temporary: false };
    throw error;
  }
};

/**
 * Merges the guest's cart into the account that the user has signed in to. If that fails, the guest's cart stays the current one.
 */
export const mergeGuestCart = async (): Promise<CartReplacement | undefined> => {
  const { id } = await readCartSession();
  if (!id) return undefined;
  const { id: device_id } = await readDeviceSession();
  const { slug: cart_url, temporary: isTemporary } = await findGuestCart(id, device_id);
  const options = {
    queries: { user_location: getUserLocation() },
    isComplete: ({ data }: CartResponse) => data?.attributes?.slug,
  };
  const merged = await rejectIfSignedOut(() => apiClient.put('/api/v3/current_cart', { cart_url, device_id }, options));
  const { slug } = merged.data.attributes;
  await updateCartSession({ id: slug });
  return { slug, lastSlug: id, isTemporary };
};
