import type { EndpointAnswer } from '../client/types';
import { queryClient } from '../queryClient';
import type { cartKey } from './cartKey';

type Cart = EndpointAnswer<'getCart'>;

/** What is worked out from a cart, the cart itself first. */
const DEPENDENT = ['cart', 'cart_quantity', 'carts_coupons', 'installments', 'installments_packages'];

/** After an edit that may or may not have gone through, too: the answer alone can get lost. */
export const readCartAgain = () => {
  for (const name of DEPENDENT) queryClient.invalidateQueries({ queryKey: [name] });
};

/**
 * The edited cart takes the place of the one on the screen at once; everything that depends on it is read again. Until then
 * what the answer doesn't say stays as it was, but for a price that it has no more.
 */
export const onCartEdited = (key: ReturnType<typeof cartKey>, { data }: Cart) => {
  queryClient.setQueryData<Cart>(
    key,
    (shown) =>
      shown && {
        data: { ...data, attributes: { ...shown.data.attributes, selected_qr_price: undefined, ...data.attributes } },
      },
  );
  readCartAgain();
};
