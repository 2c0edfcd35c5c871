import { isEndpointError } from '../client/isEndpointError';
import { isReselectAddons } from './isReselectAddons';

/** Refusals that say nothing about the cart: not signed in, too slow, too many requests. */
const PASSING = [401, 408, 429];

/**
 * Whether the read of a cart failed because there is no such cart, or no longer for this person. Only then may it be
 * forgotten: after every other failure their things are still in it.
 */
export const isCartGone = (error: unknown) =>
  isEndpointError(error, 'getCart') &&
  error.status >= 400 &&
  error.status < 500 &&
  !PASSING.includes(error.status) &&
  !isReselectAddons(error);
