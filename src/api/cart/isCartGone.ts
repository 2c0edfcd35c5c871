import { isRecord } from '@/platform/json/isRecord';
import { isRefused } from '../client/isRefused';
import type { EndpointAlias } from '../paths';
import { isReselectAddons } from './isReselectAddons';

/** Requests that read a cart, or merge a guest's into the member's. Their refusal is about the cart itself. */
const CART_REQUESTS: unknown[] = ['getCart', 'updateCart'] satisfies EndpointAlias[];

/**
 * Whether the marketplace says that the cart doesn't exist, or not for this user. Only then may the app forget it: after any
 * other failure its items are still there. A proxy answers with HTML or nothing: only a JSON body comes from the marketplace.
 */
export const isCartGone = (error: unknown) =>
  isRefused(error) && CART_REQUESTS.includes(error.alias) && isRecord(error.body) && !isReselectAddons(error);
