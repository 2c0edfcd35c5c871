import type { CartResponse } from '@/api/cart/schemas';
import { PAYMENT_MODES, type PaymentMode } from '@/api/orders/paymentModes';

export type Cart = CartResponse['data']['attributes'];

/** What is ticked and still on sale. */
export const linesToPay = ({ brands }: Cart) =>
  brands.flatMap(({ packages = [] }) => packages).filter(({ attributes }) => attributes.selected && attributes.visible);

/** Those that have to know their branch first. */
export const linesWithoutBranch = (cart: Cart) =>
  linesToPay(cart).filter(({ attributes }) => !attributes.selected_location);

/** What would be ordered, in a text to compare: distances and stocks may have changed since. */
export const contentOf = (cart: Cart) =>
  JSON.stringify(
    linesToPay(cart).map(({ id, attributes }) => {
      const { count, selected_location, selected_package_addon_ids } = attributes;
      return [id, count, selected_location?.id, selected_package_addon_ids];
    }),
  );

export const cartPriceOf = (cart: Cart, mode: PaymentMode) => cart[PAYMENT_MODES[mode].price];

/** How a cart can be paid: always by card, and in every way that has a price for it. */
export const waysToPay = (cart: Cart) =>
  (Object.keys(PAYMENT_MODES) as PaymentMode[]).filter((mode) => mode === 'regular' || cartPriceOf(cart, mode));
