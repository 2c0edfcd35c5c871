import type { CartReplacement } from '@/api/cart/cartReplacement';
import { updateRouteParams } from '@/base/routes/updateRouteParams';

type Params = { id?: string; cart_id?: string };

/** Open pages of a replaced cart switch to the new one. */
export const updateOpenCartPages = ({ slug, lastSlug }: CartReplacement) => {
  updateRouteParams(({ params }) => (params as Params | undefined)?.id === lastSlug, { id: slug });
  updateRouteParams(({ params }) => (params as Params | undefined)?.cart_id === lastSlug, { cart_id: slug });
};
