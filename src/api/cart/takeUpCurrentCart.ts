import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer } from '../client/types';
import { whileHere } from '../session/asker';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { isCurrentCartMissing } from './isCartGone';
import { tellSuccession } from './succession';

/** Nobody says that a member always has one: it may be made with its first package, and be gone once that is paid. */
const findCurrentCart = async () => {
  try {
    const answer: Partial<EndpointAnswer<'getCurrentCart'>> | null = await apiClient.get('/api/v3/current_cart');
    return answer?.data?.attributes?.slug;
  } catch (error) {
    const isNone = error instanceof ApiRequestError && error.isAnswered && (error.status ?? 404) === 404;
    if (!isNone && !isCurrentCartMissing(error)) throw error;
    return undefined;
  }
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
