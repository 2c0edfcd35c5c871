import { createListeners } from '@/platform/listeners/createListeners';

/** A cart that took another one's place. Without a `slug` there is none yet. */
export type CartReplacement = { slug: string | undefined; lastSlug: string; isTemporary?: boolean };

const replaced = createListeners<CartReplacement>();

/** For open pages over a cart: they go on with the one that took its place. */
export const onCartReplaced = replaced.add;

/** One that an agent made keeps to itself. */
export const announceCartReplaced = (succession: CartReplacement) => {
  if (!succession.isTemporary) replaced.notify(succession);
};
