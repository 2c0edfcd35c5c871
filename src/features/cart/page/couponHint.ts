import type { SuggestedCouponSchema } from '@/api/cart/schemas';

export type CouponHint =
  | { state: 'guest' | 'none' }
  | { state: 'applied'; discount: number; gap?: number; next?: number }
  | { state: 'collectable'; discount: number }
  | { state: 'reachable'; discount: number; gap: number };

/** What the cart's coupon row says, or `undefined` if the marketplace's answer is incomplete. */
export const couponHintOf = (coupon: SuggestedCouponSchema | undefined, isMember: boolean): CouponHint | undefined => {
  if (!isMember) return { state: 'guest' };
  if (!coupon) return { state: 'none' };
  const { min_spending_gap: gap, potential_discount: discount } = coupon;
  if (coupon.coupon_applied) {
    if (coupon.discount === undefined) return undefined;
    return { state: 'applied', discount: coupon.discount, gap, next: coupon.next_coupon_discount };
  }
  if (discount === undefined) return gap === undefined ? { state: 'none' } : undefined;
  return gap === undefined ? { state: 'collectable', discount } : { state: 'reachable', discount, gap };
};
