import { isRecord } from '@/platform/json/isRecord';
import { isRefused } from '../client/isRefused';
import { isReselectAddons } from './isReselectAddons';

/** A cart is read, or a guest's goes into the member's. */
const ABOUT_ONE = ['getCart', 'updateCart'];

/**
 * Whether the marketplace says that there is no such cart, or no longer for this person. Only then may it be forgotten: after
 * every other failure their things are still in it. What only stands before the marketplace answers with a page, or nothing.
 */
export const isCartGone = (error: unknown) =>
  isRefused(error) && ABOUT_ONE.includes(error.alias) && isRecord(error.body) && !isReselectAddons(error);
