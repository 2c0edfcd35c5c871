import { type AddRequest, addToCart } from '@/api/cart/addToCart';
import { deletePackage, type Line, putPackage } from '@/api/cart/editCart';
import type { CartResponse } from '@/api/cart/schemas';
import type { PaymentMode } from '@/api/orders/orderState';
import { open } from '@/base/routes/moves';
import { haptics } from '@/elements/haptics';
import {
  addAddToCartOutcome,
  captureAddToCartClick,
  logAddToCartEvent,
  logAppsFlyerAddToCart,
  logFacebookAddToCart,
  trackTikTokAddToCart,
} from '@/events/cartEvents';
import { reportError } from '@/platform/errorReports/reportError';

/** Tells everyone who counts purchases that a package, or one more of it, is in the cart. */
const reportAdded = (response: CartResponse, item_id: number | string) => {
  const change = { response, item_id };
  logAddToCartEvent(change);
  captureAddToCartClick(change);
  logFacebookAddToCart(change);
  trackTikTokAddToCart(change);
  logAppsFlyerAddToCart(change);
  addAddToCartOutcome(change);
};

/** Puts a package into the cart: the cart that has it now, or nothing when it failed. */
export const addPackage = async (request: AddRequest) => {
  try {
    const cart = await addToCart(request);
    haptics.success();
    reportAdded(cart, request.packageId);
    return cart;
  } catch (error) {
    haptics.error();
    reportError(error);
  }
};

export const addOneMore = async (line: Line) => {
  const cart = await putPackage(line);
  haptics.success();
  reportAdded(cart, line.package_id);
};

export const takeOneOut = async (line: Line) => {
  const cart = await deletePackage(line);
  haptics.destructive();
  logAddToCartEvent({ response: cart, item_id: line.package_id, event: 'remove_from_cart' });
};

export const openCart = (id: string, payment_method: PaymentMode | null = null) =>
  open('cart', { screen: 'details', params: { id, payment_method } });
