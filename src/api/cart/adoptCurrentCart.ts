import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import { isRefused } from '../client/isRefused';
import { requireValue } from '../client/writeOnce';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { rejectIfSignedOut } from '../session/guestParams';
import { announceCartReplaced } from './cartReplacement';

/** Who has no cart is refused one, in whatever words, or answered with nothing at all. */
const isNone = (error: unknown) =>
  isRefused(error) || (error instanceof ApiRequestError && error.isAnswered && error.status === undefined);

/** A member's cart may be made with its first package only, and be gone once that is paid. */
const findCurrentCart = async () => {
  const answer = await apiClient.get('/api/v3/current_cart').catch((error) => {
    if (!isNone(error)) throw error;
    return undefined;
  });
  const attributes = answer?.data?.attributes;
  return attributes && requireValue(attributes.slug);
};

/**
 * From now on the app works on the cart that the marketplace holds for a member, if there is one, and so do open pages over
 * the last one.
 */
export const adoptCurrentCart = async () => {
  const { id: last } = getCartSession();
  const slug = await rejectIfSignedOut(findCurrentCart);
  await updateCartSession({ id: slug });
  if (last) announceCartReplaced({ slug, lastSlug: last });
  return slug;
};
