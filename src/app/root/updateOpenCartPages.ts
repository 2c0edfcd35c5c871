import type { CartReplacement } from '@/api/cart/cartReplacement';
import { updateRouteParams } from '@/base/routes/updateRouteParams';

type Params = { id?: string; cart_id?: string };

/** Open pages over a cart go on with the one that took its place. */
export const updateOpenCartPages = ({ slug, lastSlug }: CartReplacement) => {
  updateRouteParams(({ params }) => (params as Params | undefined)?.id === lastSlug, { id: slug });
  updateRouteParams(({ params }) => (params as Params | undefined)?.cart_id === lastSlug, { cart_id: slug });
};
