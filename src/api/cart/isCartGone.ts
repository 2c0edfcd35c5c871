import { isEndpointError } from '../client/isEndpointError';

/** It is another person's, or there is none. A 422, whatever it says, is about what is in the cart. */
const GONE = [403, 404, 410];

/**
 * Whether the read of a cart failed because there is no such cart, or no longer for this person. Only then may it be
 * forgotten: after every other failure their things are still in it.
 */
export const isCartGone = (error: unknown) => isEndpointError(error, 'getCart') && GONE.includes(error.status);
