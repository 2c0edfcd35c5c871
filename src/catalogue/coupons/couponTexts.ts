import type { CompactCouponItemSchema } from '@/api/coupons/schemas';
import type { Lookup } from '@/base/texts/lookup';
import { formatPercent } from '../createNumberFormatter';

type Discount = { discount_type?: string; fixed_price_discount?: number };

/** Whether a coupon takes off an amount, not a percentage. `discount_type` decides: the amount may be a leftover. */
export const isFixedDiscount = ({ discount_type, fixed_price_discount }: Discount) =>
  discount_type ? discount_type === 'value' : Number(fixed_price_discount) > 0;

/** The texts of a small coupon: its discount, and the condition for using it. */
export const couponTexts = (
  coupon: CompactCouponItemSchema['attributes'],
  { t }: Lookup,
  formatMoney: (amount: number | undefined) => string,
) => {
  const { fixed_price_discount, percentage_discount, min_spending, apply_to_all } = coupon;
  const value = isFixedDiscount(coupon) ? formatMoney(fixed_price_discount) : formatPercent(percentage_discount);
  const condition = () => {
    if (!apply_to_all) return t('texts.conditional_use');
    return min_spending === 0 ? t('texts.no_minimum') : `${t('texts.valid_for')} ≥ ${formatMoney(min_spending)}`;
  };
  return { value: percentage_discount === 0 ? value : `${value} ${t('buttons.off')}`, condition: condition() };
};
