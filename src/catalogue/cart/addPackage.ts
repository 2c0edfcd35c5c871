import { type AddRequest, addToCart } from '@/api/cart/addToCart';
import { deletePackage, type Line, putPackage } from '@/api/cart/editCart';
import type { PaymentMode } from '@/api/orders/paymentModes';
import { open } from '@/base/routes/moves';
import { haptics } from '@/elements/haptics';
import { tellAdded, tellRemoved } from '@/events/cartEvents';

/** Puts a package into the cart, and gives back the cart that has it now. */
export const addPackage = async (request: AddRequest) => {
  const cart = await addToCart(request);
  haptics.success();
  tellAdded({ response: cart, item_id: request.packageId });
  return cart;
};

export const addOneMore = async (line: Line) => {
  const cart = await putPackage(line);
  haptics.success();
  tellAdded({ response: cart, item_id: line.package_id });
};

export const takeOneOut = async (line: Line) => {
  const cart = await deletePackage(line);
  haptics.destructive();
  tellRemoved({ response: cart, item_id: line.package_id });
};

export const openCart = (id: string, payment_method: PaymentMode | null = null) =>
  open('cart', { screen: 'details', params: { id, payment_method } });
