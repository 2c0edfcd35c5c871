import { countOf } from './cartEditRecovery';
import type { CartResponse } from './schemas';

/**
 * Adds that have failed halfway: the package is in the cart, but its branch or add-ons aren't stored. The value is the package's
 * count in the cart. While it is the same, the next add only stores the rest, or the user would buy two.
 */
const counts = new Map<string, number>();

const lineOf = (cartId: string, packageId: number) => `${cartId} ${packageId}`;

export const markAddIncomplete = (cart: CartResponse, packageId: number) =>
  counts.set(lineOf(cart.data.attributes.slug, packageId), countOf(cart, packageId));

export const markAddComplete = (cartId: string, packageId: number) => counts.delete(lineOf(cartId, packageId));

export const isAddIncomplete = (cart: CartResponse, packageId: number) =>
  counts.get(lineOf(cart.data.attributes.slug, packageId)) === countOf(cart, packageId);
