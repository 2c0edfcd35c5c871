import { apiClient } from '@/api/client/apiClient';
import { useRemovedProductOptions } from '@/api/packages/addToCartQueries';
import { useCartRequester } from './useCartRequester';

/**
 * The packages of a cart that lost add-ons. Some need a new selection; the others were removed from the cart. The
 * marketplace keeps a notice of these until it is deleted.
 */
export const useRemovedAddons = (cartId: string, isShown: boolean) => {
  const { queries } = useCartRequester();
  const removed = useRemovedProductOptions(cartId, queries, isShown);
  // More add-ons may be withdrawn while the user chooses: an old answer would name the wrong ones.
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
