/*
 * Turns a coupon into its card. The discount field that doesn't fit the coupon's type is 0, and
 * apply_to_all is true only if brandIds is null, not if it's empty.
 */
import type { CompactCouponItemSchema } from '@/api/coupons/schemas';
import type { WithNulls } from '../../http/WithNulls';
import type { Coupon } from '../../world/catalogue/types';

export const couponCard = ({ id, discount, minSpending, brandIds }: Coupon): WithNulls<CompactCouponItemSchema> => ({
  id: String(id),
  type: 'coupon',
  attributes: {
    discount_type: discount.type,
    fixed_price_discount: discount.type === 'value' ? discount.amount : 0,
    percentage_discount: discount.type === 'percentage' ? discount.percent : 0,
    min_spending: minSpending,
    apply_to_all: brandIds === null,
  },
});
