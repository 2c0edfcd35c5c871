import { couponHintOf } from './couponHint';

test.each([
  [
    { coupon_applied: true, discount: 100 },
    { state: 'applied', discount: 100 },
  ],
  [{ coupon_applied: true }, undefined],
  [
    { coupon_applied: false, potential_discount: 50 },
    { state: 'collectable', discount: 50 },
  ],
  [
    { coupon_applied: false, min_spending_gap: 300, potential_discount: 50 },
    { state: 'reachable', discount: 50, gap: 300 },
  ],
  [{ coupon_applied: false, min_spending_gap: 300 }, undefined],
  [{ coupon_applied: false }, { state: 'none' }],
  [undefined, { state: 'none' }],
])('the hint for the coupon %j', (coupon, hint) => {
  expect(couponHintOf(coupon, true)).toEqual(hint);
  expect(couponHintOf(coupon, false)).toEqual({ state: 'guest' });
});
