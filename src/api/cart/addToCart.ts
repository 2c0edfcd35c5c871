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

/** Stores a line's add-ons or, without any, its branch. This also completes an add that has failed halfway. */
export const setLineDetails = async (cartId: string, request: AddRequest) => {
  if (request.selected_package_addon_ids || request.branchId) await storeDetails(cartId, request);
  markAddComplete(cartId, request.packageId);
};

type Found = { id: string; cart?: CartResponse };

/** The cart, if it still exists. If chosen add-ons were withdrawn it can't be read, but packages can still be added. */
const findCart = async (id: string): Promise<Found | undefined> => {
  try {
    return { id, cart: await fetchCart(id) };
  } catch (error) {
    if (isCartGone(error)) return undefined;
    if (isReselectAddons(error)) return { id };
    throw error;
  }
};

/** The member's cart at the marketplace, if it isn't `last`. Creating a new cart would replace it. */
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
    isComplete: isCompleteCart,
    about: i18n.t('writes.cart'),
    // Finds nothing for a guest: without its slug their new cart is lost. That does no harm, as nobody sees it.
    findResult: async () => (await findNextCart(undefined))?.cart,
  };
  const cart = await rejectIfSignedOut(() =>
    apiClient.post('/api/v3/carts', { ...guestParams(), package_ids: [packageId] }, write),
  );
  await updateCartSession({ id: cart.data.attributes.slug });
  return cart;
};

/** Waits for the stored session: the user may press right after the app's start. */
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
 * Adds a package to the user's cart, and creates the cart if needed. Packages are added one after another: two at once would
 * create two carts. A new cart is only created if the old one no longer exists. Any other failure fails the add, and the next
 * press continues where it stopped.
 */
export const addToCart = (request: AddRequest) => {
  const adding = last.then(() => add(request));
  last = Promise.allSettled([adding]);
  return adding;
};
