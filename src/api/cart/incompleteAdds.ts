import { countOf } from './cartEditRecovery';
import type { CartResponse } from './schemas';

/**
 * Packages that went into a cart while the rest of the add failed: how many the cart holds with that one.
 * As long as it does, the next add goes on from there, or one wish would buy two.
 */
const counts = new Map<string, number>();

const lineOf = (cartId: string, packageId: number) => `${cartId} ${packageId}`;

export const markAddIncomplete = (cart: CartResponse, packageId: number) =>
  counts.set(lineOf(cart.data.attributes.slug, packageId), countOf(cart, packageId));

export const markAddComplete = (cartId: string, packageId: number) => counts.delete(lineOf(cartId, packageId));

export const isAddIncomplete = (cart: CartResponse, packageId: number) =>
  counts.get(lineOf(cart.data.attributes.slug, packageId)) === countOf(cart, packageId);
