import { i18n } from '@/base/texts/i18n';
import { apiClient } from '../client/apiClient';
import { isRefused } from '../client/isRefused';
import { getAuthSession, readAuthSession } from '../session/authSession';
import { readCartSession, updateCartSession } from '../session/cartSession';
import { readDeviceSession } from '../session/deviceSession';
import { guestParams, rejectIfSignedOut, retryAsGuest } from '../session/guestParams';
import { adoptCurrentCart } from './adoptCurrentCart';
import { fetchCart, isCompleteCart } from './cartEditRecovery';
import { putPackage } from './editCart';
import { isAddIncomplete, markAddComplete, markAddIncomplete } from './incompleteAdds';
import { isCartGone } from './isCartGone';
import { isReselectAddons } from './isReselectAddons';
import type { CartResponse } from './schemas';

export type AddRequest = {
  packageId: number;
  branchId?: number;
  selected_package_addon_ids?: Record<string, number[]>;
  total_price?: number;
};

const storeDetails = (cartId: string, { packageId, branchId, selected_package_addon_ids, total_price }: AddRequest) =>
  apiClient.put(
    '/api/v3/carts/:id/carts_packages/:package_id',
    selected_package_addon_ids && { selected_package_addon_ids },
    {
      params: { id: cartId, package_id: String(packageId) },
      queries: { ...guestParams(), ...(selected_package_addon_ids ? { total_price } : { location_id: branchId }) },
    },
  );

/** Add-ons bring their own request; without them the branch does. With that the add is whole, wherever it was ended. */
export const setLineDetails = async (cartId: string, request: AddRequest) => {
  if (request.selected_package_addon_ids || request.branchId) await storeDetails(cartId, request);
  markAddComplete(cartId, request.packageId);
};

type Found = { id: string; cart?: CartResponse };

/** A cart, if it is still there. One that lost add-ons can't be read until others are chosen, but takes packages. */
const findCart = async (id: string): Promise<Found | undefined> => {
  try {
    return { id, cart: await fetchCart(id) };
  } catch (error) {
    if (isCartGone(error)) return undefined;
    if (isReselectAddons(error)) return { id };
    throw error;
  }
};

/** A member's cart, if it is another one by now: the marketplace knows which. A new one would take its place. */
const findNextCart = async (last: string | undefined) => {
  if (!getAuthSession().isAuthorized) return undefined;
  const current = await adoptCurrentCart();
  return !current || current === last ? undefined : findCart(current);
};

const addToExisting = async ({ id, cart }: Found, packageId: number): Promise<CartResponse> => {
  if (cart && isAddIncomplete(cart, packageId)) return cart;
  try {
    return await putPackage({ id, package_id: String(packageId) }, { before: cart });
  } catch (error) {
    const next = isRefused(error) ? await findNextCart(id) : undefined;
    if (!next) throw error;
    return addToExisting(next, packageId);
  }
};

const addToNew = async (packageId: number) => {
  const write = {
    isWhole: isCompleteCart,
    about: i18n.t('writes.cart'),
    // A guest's can't be found without its name, and nobody sees it.
    findDone: async () => (await findNextCart(undefined))?.cart,
  };
  const cart = await rejectIfSignedOut(() =>
    apiClient.post('/api/v3/carts', { ...guestParams(), package_ids: [packageId] }, write),
  );
  await updateCartSession({ id: cart.data.attributes.slug });
  return cart;
};

/** A press may come before the phone has told who this is and which cart they have. */
const putIntoCart = async (packageId: number) => {
  const [{ id }] = await Promise.all([readCartSession(), readDeviceSession(), readAuthSession()]);
  const present = (id && (await findCart(id))) || (await findNextCart(id));
  return present ? addToExisting(present, packageId) : addToNew(packageId);
};

const add = async (request: AddRequest): Promise<CartResponse> => {
  const { packageId } = request;
  const cart = await retryAsGuest(() => putIntoCart(packageId));
  markAddIncomplete(cart, packageId);
  await setLineDetails(cart.data.attributes.slug, request);
  return cart;
};

let last: Promise<unknown> = Promise.resolve();

/**
 * Puts a package into the person's cart, one after the other: two at once would make two carts. What is in it already is
 * never given up: only a cart that is gone makes room for a new one; every other failure is a failed add, which the next
 * press brings to its end.
 */
export const addToCart = (request: AddRequest) => {
  const adding = last.then(() => add(request));
  last = Promise.allSettled([adding]);
  return adding;
};
