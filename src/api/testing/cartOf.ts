import type { CartResponse } from '../cart/schemas';

/** For tests: a cart as the marketplace answers it. */
export const cartOf = (slug: string, selected_price = 0): CartResponse => ({
  data: {
    id: '1',
    type: 'cart',
    attributes: {
      slug,
      brands: [],
      selected_discount: 0,
      selected_discounted_price: selected_price,
      selected_price,
      temporary: false,
    },
  },
});
