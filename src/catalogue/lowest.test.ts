import { highestRebate, lowestPrice } from './lowest';

test.each([
  [800, 750, 750],
  [0, 900, 900],
  [undefined, 0, undefined],
])('of the prices %p and %p the better is %p', (card, cash, better) => {
  expect(lowestPrice(card, cash)).toBe(better);
});

test.each([
  [10, 15, 15],
  [12.5, undefined, 12.5],
  [0, undefined, undefined],
])('of %p and %p percent the better is %p', (card, cash, better) => {
  expect(highestRebate(card, cash)).toBe(better);
});
