import type { EndpointAnswer } from '../client/types';
import { queryClient } from '../queryClient';
import type { cartKey } from './cartKey';

type Cart = EndpointAnswer<'getCart'>;

/** Queries that depend on a cart, by the first part of their key. */
const DEPENDENT = ['cart', 'cart_quantity', 'carts_coupons', 'installments', 'installments_packages'];

/** Refetches everything that depends on a cart. Call it after a failed edit, too: perhaps only the answer was lost. */
export const invalidateCart = () => {
  for (const name of DEPENDENT) queryClient.invalidateQueries({ queryKey: [name] });
};

/**
 * Shows the edited cart at once and refetches everything that depends on it. Until then hints that the answer leaves out keep
 * their old values. Prices don't: an old one would be wrong.
 */
export const storeEditedCart = (key: ReturnType<typeof cartKey>, { data }: Cart) => {
  queryClient.setQueryData<Cart>(key, (shown) => {
    if (!shown) return undefined;
    const { has_installment, left_to_installment, suggested_coupon } = shown.data.attributes;
    return {
      data: { ...data, attributes: { has_installment, left_to_installment, suggested_coupon, ...data.attributes } },
    };
  });
  invalidateCart();
};
