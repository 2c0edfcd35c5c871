import '@/app/texts';
import { createLookup } from '@/base/texts/lookup';
import { couponTexts } from './couponTexts';

const formatMoney = (amount = Number.NaN) => `${amount} baht`;
const fixed = { discount_type: 'value', fixed_price_discount: 100, percentage_discount: 0, min_spending: 0 };
const percent = { discount_type: 'percentage', fixed_price_discount: 0, percentage_discount: 15, min_spending: 500 };

test.each([
  [{ ...fixed, apply_to_all: true }, '100 baht', 'No minimum spend'],
  [{ ...percent, apply_to_all: true }, '15% OFF', 'Valid for ≥ 500 baht'],
  [percent, '15% OFF', 'Conditional Use'],
  [{ ...percent, percentage_discount: undefined }, '– OFF', 'Conditional Use'],
  [{ ...percent, fixed_price_discount: 100 }, '15% OFF', 'Conditional Use'],
  [{ ...fixed, discount_type: '' }, '100 baht', 'Conditional Use'],
])('shows %j as "%s" and "%s"', (coupon, value, condition) => {
  expect(couponTexts(coupon, createLookup('en'), formatMoney)).toEqual({ value, condition });
});
