import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { isRefused } from '../client/isRefused';
import { requireValue } from '../client/writeOnce';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { rejectIfSignedOut } from '../session/guestParams';
import { announceCartReplaced } from './cartReplacement';

/** Without a cart the marketplace refuses the request, not always with a 404, or answers with nothing at all. */
const isNoCart = (error: unknown) =>
  isRefused(error) || (error instanceof ApiRequestError && error.isAnswered && error.status === undefined);

/** A member may have no cart: it is created with the first package, and gone once it is paid. */
const findCurrentCart = async () => {
  const answer = await apiClient.get('/api/v3/current_cart').catch((error) => {
    if (!isNoCart(error)) throw error;
    return undefined;
  });
  const attributes = answer?.data?.attributes;
  return attributes && requireValue(attributes.slug);
};

/**
 * Makes the member's cart at the marketplace, if there is one, the app's current cart. Open pages of the last cart switch to it.
 */
export const adoptCurrentCart = async () => {
  const { id: last } = getCartSession();
  const slug = await rejectIfSignedOut(findCurrentCart);
  await updateCartSession({ id: slug });
  if (last) announceCartReplaced({ slug, lastSlug: last });
  return slug;
};
