import { apiClient } from '@/api/client/apiClient';
import { useRemovedProductOptions } from '@/api/packages/cartQueries';
import { useCartRequester } from './useCartRequester';

/**
 * The packages of a cart that lost add-ons. Some want others chosen in their place. The rest have left the cart with them:
 * that is a notice, which the marketplace keeps until it was read.
 */
export const useRemovedAddons = (cartId: string, isShown: boolean) => {
  const { queries } = useCartRequester();
  const removed = useRemovedProductOptions(cartId, queries, isShown);
  // Add-ons can be withdrawn again while others are chosen: an old answer would name the wrong ones.
  const query = {
    ...removed,
    data: removed.isFetching ? undefined : removed.data?.data,
    isError: !removed.isFetching && removed.isError,
  };
  const notices = query.data?.filter(({ attributes }) => !attributes.reselect_required) ?? [];

  const dropNotices = () =>
    Promise.all(
      notices.map(({ id }) =>
        apiClient.delete('/api/v3/carts/:cart_url/removed_package_addons/:package_id', undefined, {
          params: { cart_url: cartId, package_id: Number(id) },
          queries,
        }),
      ),
    );

  return { query, hasNotices: notices.length > 0, dropNotices };
};
