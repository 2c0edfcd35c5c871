import { createListeners } from '@/platform/listeners/createListeners';

/** A cart that took another one's place. Without a `slug` there is none yet. */
export type Succession = { slug: string | undefined; lastSlug: string; isTemporary?: boolean };

const replaced = createListeners<Succession>();

/** For open pages over a cart: they go on with the one that took its place. */
export const onCartReplaced = replaced.add;

/** One that an agent made keeps to itself. */
export const tellSuccession = (succession: Succession) => {
  if (!succession.isTemporary) replaced.tell(succession);
};
