import type { Succession } from '@/api/cart/succession';
import { changeRoutes } from '@/base/routes/changeRoutes';

type Params = { id?: string; cart_id?: string };

/** Open pages over a cart go on with the one that took its place. */
export const followCart = ({ slug, lastSlug }: Succession) => {
  changeRoutes(({ params }) => (params as Params | undefined)?.id === lastSlug, { id: slug });
  changeRoutes(({ params }) => (params as Params | undefined)?.cart_id === lastSlug, { cart_id: slug });
};
