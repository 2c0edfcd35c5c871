import { type Cart, contentOf } from './linesToPay';

const cartWith = (line: object) =>
  ({
    brands: [
      {
        packages: [
          { id: '7', attributes: { count: 1, selected: true, visible: true, selected_location: { id: 71 }, ...line } },
        ],
      },
    ],
  }) as unknown as Cart;

test.each([
  ['ignores the distance and the rating', { selected_location: { id: 71, distance: 4 }, rate: 4.9 }, true],
  ['includes the branch', { selected_location: { id: 72 } }, false],
  ['includes the add-ons, even at the same price', { selected_package_addon_ids: { 1: [2] } }, false],
])('the content of a cart %s', (_, line, isSame) => {
  expect(contentOf(cartWith(line)) === contentOf(cartWith({}))).toBe(isSame);
});
