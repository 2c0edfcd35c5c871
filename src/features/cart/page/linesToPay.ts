import type { CartResponse } from '@/api/cart/schemas';
import { PAYMENT_MODES, type PaymentMode } from '@/api/orders/paymentModes';

export type Cart = CartResponse['data']['attributes'];

/** The selected packages that are still on sale. */
export const linesToPay = ({ brands }: Cart) =>
  brands.flatMap(({ packages = [] }) => packages).filter(({ attributes }) => attributes.selected && attributes.visible);

/** The packages that need a branch before they can be paid. */
export const linesWithoutBranch = (cart: Cart) =>
  linesToPay(cart).filter(({ attributes }) => !attributes.selected_location);

/** The order for a cart, as a string to compare. It leaves out values that change by themselves, such as distances. */
export const contentOf = (cart: Cart) =>
  JSON.stringify(
    linesToPay(cart).map(({ id, attributes }) => {
      const { count, selected_location, selected_package_addon_ids } = attributes;
      return [id, count, selected_location?.id, selected_package_addon_ids];
    }),
  );

export const cartPriceOf = (cart: Cart, mode: PaymentMode) => cart[PAYMENT_MODES[mode].price];

/** The payment methods for a cart: "regular" always, the others only if the cart has a price for them. */
export const waysToPay = (cart: Cart) =>
  (Object.keys(PAYMENT_MODES) as PaymentMode[]).filter((mode) => mode === 'regular' || cartPriceOf(cart, mode));
