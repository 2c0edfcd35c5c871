/*
 * Shapes a banner so that either `link` or `redirect` is set and the other is null: a string in
 * `opens` is the slug of a web page under the view's origin, anything else names a record by type
 * and id.
 */
import type { BannerSchema } from '@/api/catalogue/schemas';
import type { WithNulls } from '../../http/WithNulls';
import type { Banner } from '../../world/catalogue/types';
import type { View } from '../view';

export const sitePage = ({ origin }: View, slug: string) => `${origin}/c/${slug}`;

/** `shape` sets the proportions of the picture. */
export const bannerCard = (
  view: View,
  { id, opens }: Banner,
  shape: 'banner' | 'card' | 'slide',
): WithNulls<BannerSchema> => ({
  id: String(id),
  type: 'banners',
  attributes: {
    image: view.picture(`${shape}/${id}`),
    ...(typeof opens === 'string'
      ? { link: sitePage(view, opens), target_type: 'WebURL', target_id: null, redirect: null }
      : { link: null, target_type: opens.type, target_id: opens.id, redirect: opens }),
  },
});
