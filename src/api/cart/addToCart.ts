import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { askerOf } from '../session/asker';
import { getAuthSession, readAuthSession } from '../session/authSession';
import { readCartSession, updateCartSession } from '../session/cartSession';
import { readDeviceSession } from '../session/deviceSession';
import { getUserLocation } from '../session/geolocation';
import { cartKey } from './cartKey';
import { isCartGone } from './isCartGone';
import { isReselectAddons } from './isReselectAddons';
import { onCartEdited } from './onCartEdited';
import type { CartResponse } from './schemas';

export type AddRequest = {
  packageId: number;
  branchId?: number;
  selected_package_addon_ids?: Record<string, number[]>;
  total_price?: number;
};

/** Add-ons bring their own request; without them the branch does. */
export const setLineDetails = async (
  cartId: string,
  { packageId, branchId, selected_package_addon_ids, total_price }: AddRequest,
) => {
  if (!selected_package_addon_ids && !branchId) return;
  await apiClient.put(
    '/api/v3/carts/:id/carts_packages/:package_id',
    selected_package_addon_ids && { selected_package_addon_ids },
    {
      params: { id: cartId, package_id: String(packageId) },
      queries: { ...askerOf(), ...(selected_package_addon_ids ? { total_price } : { location_id: branchId }) },
    },
  );
};

const putPackage = async (cartId: string, packageId: number) => {
  const queries = { ...askerOf(), user_location: getUserLocation() };
  const params = { id: cartId, package_id: String(packageId) };
  const cart = await apiClient.put('/api/v3/carts/:id/packages/:package_id', undefined, { params, queries });
  onCartEdited(cartKey(cartId, queries), cart);
  return cart;
};

/** Whether the remembered cart is still there. One that waits for a new choice of add-ons takes other packages. */
const isCartThere = async (id: string) => {
  try {
    await apiClient.get('/api/v3/carts/:id', { params: { id }, queries: askerOf() });
  } catch (error) {
    if (isCartGone(error)) return false;
    if (!isReselectAddons(error)) throw error;
  }
  return true;
};

const isRefused = (error: unknown) =>
  error instanceof ApiRequestError && error.status !== undefined && error.status >= 400 && error.status < 500;

/** After a refusal: the cart that the marketplace now holds for a member, if it is another one. */
const takeUpCurrentCart = async (refusedId: string) => {
  if (!getAuthSession().isAuthorized) return undefined;
  const { data } = await apiClient.get('/api/v3/current_cart');
  const { slug } = data.attributes;
  if (slug === refusedId) return undefined;
  await updateCartSession({ id: slug });
  return slug;
};

const addToExisting = async (cartId: string, packageId: number) => {
  try {
    return await putPackage(cartId, packageId);
  } catch (error) {
    const current = isRefused(error) ? await takeUpCurrentCart(cartId) : undefined;
    if (!current) throw error;
    return putPackage(current, packageId);
  }
};

const addToNew = async (packageId: number) => {
  const cart = await apiClient.post('/api/v3/carts', { ...askerOf(), package_ids: [packageId] });
  await updateCartSession({ id: cart.data.attributes.slug });
  return cart;
};

/**
 * Puts a package into the person's cart. What is in it already is never given up: only a cart that is gone makes room for
 * a new one; every other failure is a failed add, and the cart stays as it was.
 */
export const addToCart = async (request: AddRequest): Promise<CartResponse> => {
  // A press may come before the phone has told who this is and which cart they have.
  const [{ id }] = await Promise.all([readCartSession(), readDeviceSession(), readAuthSession()]);
  const { packageId } = request;
  const cart = id && (await isCartThere(id)) ? await addToExisting(id, packageId) : await addToNew(packageId);
  await setLineDetails(cart.data.attributes.slug, request);
  return cart;
};
