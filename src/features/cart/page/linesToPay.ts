import type { CartResponse } from '@/api/cart/schemas';
import type { PaymentMode } from '@/api/orders/paymentModes';

export type Cart = CartResponse['data']['attributes'];

/** What is ticked and still on sale. */
export const linesToPay = ({ brands }: Cart) =>
  brands.flatMap(({ packages = [] }) => packages).filter(({ attributes }) => attributes.selected && attributes.visible);

/** Those that have to know their branch first. */
export const linesWithoutBranch = (cart: Cart) =>
  linesToPay(cart).filter(({ attributes }) => !attributes.selected_location);

/** What would be ordered, in a text to compare: distances and stocks may have changed since. */
export const purchaseOf = (cart: Cart, mode: PaymentMode) => {
  const lines = linesToPay(cart).map(({ id, attributes }) => {
    const { count, selected_location, selected_package_addon_ids } = attributes;
    return [id, count, selected_location?.id, selected_package_addon_ids];
  });
  return JSON.stringify([cart.slug, mode, cart.selected_discounted_price, cart.selected_qr_price, lines]);
};
