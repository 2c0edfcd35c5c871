import { isRecord } from '@/platform/json/isRecord';
import { ApiRequestError } from '../client/ApiRequestError';
import { isEndpointError } from '../client/isEndpointError';
import { isReselectAddons } from './isReselectAddons';

/** These are about who asks, or how often. */
const PASSING = [401, 408, 429];

const MISSING = [404, 410];

type Alias = 'getCart' | 'getCurrentCart' | 'updateCart';

/** A service says that there is no such record in any words. What only stands before it answers with a page, or nothing. */
const isMissing = (error: unknown, alias: Alias) =>
  error instanceof ApiRequestError &&
  error.alias === alias &&
  MISSING.includes(error.status ?? 0) &&
  isRecord(error.body);

const isRefused = (error: unknown, alias: Alias) =>
  isMissing(error, alias) ||
  (isEndpointError(error, alias) &&
    error.status < 500 &&
    !PASSING.includes(error.status) &&
    // Then it is about what is in the cart.
    !isReselectAddons(error));

/**
 * Whether the read of a cart failed because there is no such cart, or no longer for this person. Only then may it be
 * forgotten: after every other failure their things are still in it.
 */
export const isCartGone = (error: unknown) => isRefused(error, 'getCart');

/** Whether the marketplace holds no cart for a member. */
export const isCurrentCartMissing = (error: unknown) => isRefused(error, 'getCurrentCart');

/** Whether a guest's cart can't go into the member's, however often that is tried. */
export const isMergeRefused = (error: unknown) => isRefused(error, 'updateCart');
