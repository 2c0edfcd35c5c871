import { createListeners } from '@/platform/listeners/createListeners';

/** A cart that has replaced another one. Without a `slug` there is no new cart yet. */
export type CartReplacement = { slug: string | undefined; lastSlug: string; isTemporary?: boolean };

const replaced = createListeners<CartReplacement>();

/** For open pages of a cart, which have to switch to the new one. */
export const onCartReplaced = replaced.add;

/** Tells open pages that their cart was replaced. The page of an agent's offer (`isTemporary`) stays with that offer. */
export const announceCartReplaced = (replacement: CartReplacement) => {
  if (!replacement.isTemporary) replaced.notify(replacement);
};
