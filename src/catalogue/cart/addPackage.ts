import { type AddRequest, addToCart } from '@/api/cart/addToCart';
import { type CartLineIds, deletePackage, putPackage } from '@/api/cart/editCart';
import { openRoute } from '@/base/routes/navigation';
import { haptics } from '@/elements/haptics';
import { trackAddToCart, trackRemoveFromCart } from '@/events/cartEvents';

/** Adds a package to the cart and returns the updated cart. */
export const addPackage = async (request: AddRequest) => {
  const cart = await addToCart(request);
  haptics.success();
  trackAddToCart({ response: cart, item_id: request.packageId });
  return cart;
};

export const addOneMore = async (line: CartLineIds) => {
  const cart = await putPackage(line);
  haptics.success();
  trackAddToCart({ response: cart, item_id: line.package_id });
};

export const takeOneOut = async (line: CartLineIds) => {
  const cart = await deletePackage(line);
  haptics.destructive();
  trackRemoveFromCart({ response: cart, item_id: line.package_id });
};

export const openCart = (id: string) => openRoute('cart', { screen: 'details', params: { id } });
