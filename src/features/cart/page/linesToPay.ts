import type { CartResponse } from '@/api/cart/schemas';

export type Cart = CartResponse['data']['attributes'];

/** What is ticked and still on sale. */
export const linesToPay = ({ brands }: Cart) =>
  brands.flatMap(({ packages = [] }) => packages).filter(({ attributes }) => attributes.selected && attributes.visible);

/** Those that have to know their branch first. */
export const linesWithoutBranch = (cart: Cart) =>
  linesToPay(cart).filter(({ attributes }) => !attributes.selected_location);
