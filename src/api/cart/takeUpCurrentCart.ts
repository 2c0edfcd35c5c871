import { apiClient } from '../client/apiClient';
import { whileHere } from '../session/asker';
import { getCartSession, updateCartSession } from '../session/cartSession';
import { withRecord } from '../withRecord';
import { tellSuccession } from './succession';

/** From now on the app works on the cart that the marketplace holds for a member, and so do open pages over the last one. */
export const takeUpCurrentCart = async () => {
  const { id: last } = getCartSession();
  const { data } = await whileHere(() => withRecord(apiClient.get('/api/v3/current_cart'), 'slug'));
  const { slug } = data.attributes;
  await updateCartSession({ id: slug });
  if (last) tellSuccession({ slug, lastSlug: last });
  return slug;
};
