import { changeRoutes } from '@/base/routes/changeRoutes';

/** A cart that took another one's place. */
export type Succession = { slug: string; lastSlug: string; isTemporary?: boolean };

type Params = { id?: string; cart_id?: string };

/** Open pages over a cart go on with the one that took its place. One that an agent made keeps to itself. */
export const followCart = ({ slug, lastSlug, isTemporary }: Succession) => {
  if (isTemporary) return;
  changeRoutes(({ params }) => (params as Params | undefined)?.id === lastSlug, { id: slug });
  changeRoutes(({ params }) => (params as Params | undefined)?.cart_id === lastSlug, { cart_id: slug });
};
