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

/** The edited cart takes the place of the one on the screen at once; everything that depends on it is read again. */
export const onCartEdited = (key: ReturnType<typeof cartKey>, cart: Cart) => {
  queryClient.setQueryData<Cart>(key, (shown) => shown && cart);
  readCartAgain();
};
