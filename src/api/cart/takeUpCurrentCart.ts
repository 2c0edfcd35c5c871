import { apiClient } from '../client/apiClient';
import { isRefused } from '../client/isRefused';
import { needed } from '../client/writeOnce';
import { whileHere } from '../session/asker';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { tellSuccession } from './succession';

/** It may be made with its first package only, and be gone once that is paid. Each marketplace has a word of its own for none. */
const findCurrentCart = async () => {
  const answer = await apiClient.get('/api/v3/current_cart').catch((error) => {
    if (!isRefused(error)) throw error;
    return undefined;
  });
  const attributes = answer?.data?.attributes;
  return attributes && needed(attributes.slug);
};

/**
 * From now on the app works on the cart that the marketplace holds for a member, if there is one, and so do open pages over
 * the last one.
 */
export const takeUpCurrentCart = async () => {
  const { id: last } = getCartSession();
  const slug = await whileHere(findCurrentCart);
  await updateCartSession({ id: slug });
  if (last) tellSuccession({ slug, lastSlug: last });
  return slug;
};
