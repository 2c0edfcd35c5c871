import { cardPrices, highestRebate, lowestPrice, type PackagePrices } from './cardPrices';

test.each<[string, PackagePrices, Partial<ReturnType<typeof cardPrices>>]>([
  [
    'the cash price when it is the lowest',
    {
      price: 3000,
      price_with_rebate: 2500,
      cash_price_with_rebate: 2200,
      rebate: 17,
      cash_current_percentage_rebate: 27,
    },
    { best: 2200, isReduced: true, percent: 27 },
  ],
  [
    'the lower cash price of a package without a discount',
    { price: 3000, cash_price_with_rebate: 2800 },
    { best: 2800, isReduced: false },
  ],
  [
    'the discounted price when there is no cash price',
    { price: 3000, price_with_rebate: 2500, cash_price_with_rebate: 0, rebate: 17, cash_current_percentage_rebate: 0 },
    { best: 2500, isReduced: true, percent: 17 },
  ],
  ['a free deposit', { price: 3000, deposit_fee: 0 }, { deposit: 0, best: 3000, isReduced: false }],
  ['only the deposit when there is no price', { price: 0, deposit_fee: 500 }, { deposit: 500, isReduced: false }],
  ['no price without a list price', { price: 0, price_with_rebate: 900 }, { isReduced: false }],
])('a card shows %s', (_, prices, shown) => {
  expect(cardPrices(prices)).toEqual(shown);
});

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
