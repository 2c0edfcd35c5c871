/*
 * Checks the money rules in the order in which a price passes through them: the price of one unit,
 * the discount of a coupon, its split among prices, the cart's totals, the coupon row and the
 * installments. Small builders make coupons and cart lines, so that each table shows little more
 * than the numbers that matter. Amounts are in baht.
 */
import { cartTotals, suggestCoupon } from './cartTotals';
import { type CouponValue, couponDiscount, shareDiscount } from './couponDiscount';
import { installmentPlans, leftToInstallments } from './installments';
import { unitPrice } from './unitPrice';

const value = (amount: number, minSpending = 0): CouponValue => ({ discount: { type: 'value', amount }, minSpending });
const percent = (part: number, max: number, minSpending = 0): CouponValue => ({
  discount: { type: 'percentage', percent: part, max },
  minSpending,
});

// `buying` is 'qr' unless a case overrides it. A deposit takes the place of the price, and a free
// one leaves only the regular price at 50000. In the add-on case the discounted 120 is added to
// 1000, the cash price of 0 isn't used, and the empty add-on costs nothing.
test.each([
  ['regular price', { price: 1500 }, [], { regular: 1500, card: 1500, qr: 1500 }],
  ['rebate', { price: 1500, priceWithRebate: 1200 }, [], { regular: 1500, card: 1200, qr: 1200 }],
  [
    'QR price',
    { price: 1500, priceWithRebate: 1200, cashPriceWithRebate: 1100 },
    [],
    { regular: 1500, card: 1200, qr: 1100 },
  ],
  [
    'cash price from an agent, not for QR codes',
    { price: 1500, cashPriceWithRebate: 1100, buying: 'agent' },
    [],
    { regular: 1500, card: 1500, qr: 1500 },
  ],
  ['deposit', { price: 50000, depositFee: 2000 }, [], { regular: 2000, card: 2000, qr: 2000 }],
  ['free deposit', { price: 50000, depositFee: 0 }, [], { regular: 50000, card: 0, qr: 0 }],
  [
    'add-ons',
    { price: 1000 },
    [{ price: 200, discountedPrice: 120, cashDiscountedPrice: 0 }, {}],
    { regular: 1120, card: 1120, qr: 1120 },
  ],
])('price of one unit: %s', (_, bought, addons, expected) =>
  expect(unitPrice({ buying: 'qr', ...bought }, addons)).toEqual(expected),
);

// The pairs around 1000 show that the minimum itself is enough. Percentages are rounded down, so
// 10% of 1999 gives 199, and capped, so 900 becomes 300.
test.each([
  [value(200), 1000, 200],
  [value(200), 150, 150],
  [value(200, 1000), 999, 0],
  [value(200, 1000), 1000, 200],
  [percent(10, 300), 1999, 199],
  [percent(10, 300), 9000, 300],
  [percent(10, 300), 0, 0],
])('coupon %j for a spending of %d takes off %d', (coupon, spending, discount) =>
  expect(couponDiscount(coupon, spending)).toBe(discount),
);

// Rounding the running total, not each share, keeps the sum exact: 2 over three equal prices gives
// 1, 0 and 1. The list with a single 0 covers the total of 0, which must not be divided by.
test.each([
  [[1200, 3500], 100],
  [[1, 1, 1], 2],
  [[0, 500], 500],
  [[0], 0],
])('splits a discount over prices of %j: the shares add up to %d, and none exceeds its price', (prices, discount) => {
  const shares = shareDiscount(prices, discount);
  expect(shares.reduce((sum, share) => sum + share, 0)).toBe(discount);
  expect(shares.every((share, index) => share >= 0 && share <= (prices[index] ?? 0))).toBe(true);
});

/**
 * `more` comes last so that a case can override the count or the flags.
 */
const line = (regular: number, card: number, qr: number, more = {}) => ({
  unit: { regular, card, qr },
  count: 1,
  selected: true,
  visible: true,
  ...more,
});
const scaling = line(1500, 1200, 1200);
/**
 * Only this package is cheaper by QR code than by card, so carts without it get no `qrPrice`.
 */
const whitening = line(3500, 3500, 3400);

// The coupon leaves `price` alone and lowers the other two: 4700 - 500 = 4200 and 4600 - 500 =
// 4100.
test.each([
  ['two packages', [scaling, whitening], 0, { price: 5000, discountedPrice: 4700, qrPrice: 4600 }],
  [
    'a coupon lowers the prices by card and by QR code',
    [scaling, whitening],
    500,
    { price: 5000, discountedPrice: 4200, qrPrice: 4100 },
  ],
  [
    'several units of a package',
    [{ ...scaling, count: 3 }],
    0,
    { price: 4500, discountedPrice: 3600, qrPrice: undefined },
  ],
  [
    'unselected and sold-out packages',
    [
      { ...scaling, selected: false },
      { ...whitening, visible: false },
    ],
    0,
    { price: 0, discountedPrice: 0, qrPrice: undefined },
  ],
])('cart totals: %s', (_, lines, discount, expected) => expect(cartTotals(lines, discount)).toEqual(expected));

const judged = (coupon: CouponValue, spending: number, isApplied = false) => ({ coupon, spending, isApplied });

// The next coupon is the one with the smallest gap, not the biggest discount: 800 - 500 = 300 wins
// over 5000 - 500 = 4500. A coupon marked as applied counts as such only while its discount is
// above 0, so the last case falls back to a suggestion.
test.each([
  ['no coupon', [], { coupon_applied: false, min_spending_gap: null, potential_discount: null }],
  [
    'a coupon that can be applied',
    [judged(value(100), 500)],
    { coupon_applied: false, min_spending_gap: null, potential_discount: 100 },
  ],
  [
    'a coupon that needs a higher spending',
    [judged(value(100, 800), 500), judged(value(900, 5000), 500)],
    { coupon_applied: false, min_spending_gap: 300, potential_discount: 100 },
  ],
  [
    'applied',
    [judged(value(100), 500, true)],
    { coupon_applied: true, discount: 100, min_spending_gap: null, next_coupon_discount: null },
  ],
  [
    'applied, with a bigger discount for a higher spending',
    [judged(value(100), 500, true), judged(value(300, 900), 500)],
    { coupon_applied: true, discount: 100, min_spending_gap: 400, next_coupon_discount: 300 },
  ],
  [
    'applied, but the cart no longer reaches the minimum spending',
    [judged(value(100, 800), 500, true)],
    { coupon_applied: false, min_spending_gap: 300, potential_discount: 100 },
  ],
])('the coupon row: %s', (_, coupons, expected) => expect(suggestCoupon(coupons)).toEqual(expected));

test('installments start at 3,000 baht, small sums are split into fewer parts', () => {
  expect(leftToInstallments(2500)).toBe(500);
  expect(installmentPlans(2999)).toEqual([]);
  // Monthly prices are rounded up to the next hundredth, so the parts never add up to less than
  // the price: 3 * 3333.34 = 10000.02.
  expect(installmentPlans(10000)).toEqual([
    { month: 3, price: 3333.34 },
    { month: 6, price: 1666.67 },
    { month: 10, price: 1000 },
  ]);
  // Below 5000 the period of 10 months is dropped.
  expect(installmentPlans(4000).map(({ month }) => month)).toEqual([3, 6]);
});
