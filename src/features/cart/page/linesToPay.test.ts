import { type Cart, purchaseOf } from './linesToPay';

const cartWith = (line: object, sums: object = {}) =>
  ({
    slug: 'mine',
    selected_discounted_price: 890,
    brands: [
      {
        packages: [
          { id: '7', attributes: { count: 1, selected: true, visible: true, selected_location: { id: 71 }, ...line } },
        ],
      },
    ],
    ...sums,
  }) as unknown as Cart;

const begun = purchaseOf(cartWith({}), 'regular');

test('the same purchase is known again when only what surrounds it has changed', () => {
  const later = cartWith({ selected_location: { id: 71, distance: 4 }, rate: 4.9 }, { suggested_coupon: {} });
  expect(purchaseOf(later, 'regular')).toBe(begun);
});

test.each([
  ['branch', { selected_location: { id: 72 } }, {}],
  ['add-ons of the same price', { selected_package_addon_ids: { 1: [2] } }, {}],
  ['coupon', {}, { selected_discounted_price: 790 }],
])('another %s is another purchase', (_, line, sums) => {
  expect(purchaseOf(cartWith(line, sums), 'regular')).not.toBe(begun);
});
