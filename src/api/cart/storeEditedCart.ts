import type { EndpointAnswer } from '../client/types';
import { queryClient } from '../queryClient';
import type { cartKey } from './cartKey';

type Cart = EndpointAnswer<'getCart'>;

/** What is worked out from a cart, the cart itself first. */
const DEPENDENT = ['cart', 'cart_quantity', 'carts_coupons', 'installments', 'installments_packages'];

/** After an edit that may or may not have gone through, too: the answer alone can get lost. */
export const invalidateCart = () => {
  for (const name of DEPENDENT) queryClient.invalidateQueries({ queryKey: [name] });
};

/**
 * The edited cart takes the place of the one on the screen at once; everything that depends on it is read again. Until then
 * hints that the answer leaves out stay as they were. What it doesn't say of prices nobody knows.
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
