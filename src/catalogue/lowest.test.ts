import { highestRebate, lowestPrice } from './lowest';

test.each([
  [800, 750, 750],
  [0, 900, 900],
  [undefined, 0, undefined],
])('the lowest known price of %p and %p is %p', (card, cash, better) => {
  expect(lowestPrice(card, cash)).toBe(better);
});

test.each([
  [10, 15, 15],
  [12.5, undefined, 12.5],
  [0, undefined, undefined],
])('the highest known rebate of %p and %p is %p', (card, cash, better) => {
  expect(highestRebate(card, cash)).toBe(better);
});
