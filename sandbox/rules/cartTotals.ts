import { type CouponValue, couponDiscount } from './couponDiscount';
import type { UnitPrice } from './unitPrice';

type PricedLine = { unit: UnitPrice; count: number; selected: boolean; visible: boolean };

/** Only ticked packages that are still on sale have to be paid. */
export const isPayable = ({ selected, visible }: Pick<PricedLine, 'selected' | 'visible'>) => selected && visible;

export const sumOf = (lines: PricedLine[], kind: keyof UnitPrice) =>
  lines.filter(isPayable).reduce((sum, { unit, count }) => sum + unit[kind] * count, 0);

/** The totals for the cart, its coupons, its installments and its order. */
export const cartTotals = (lines: PricedLine[], discount = 0) => {
  const [regular, card, qr] = [sumOf(lines, 'regular'), sumOf(lines, 'card'), sumOf(lines, 'qr')];
  return {
    price: regular,
    discountedPrice: card - discount,
    /** Only offered if it saves money. */
    qrPrice: qr < card ? Math.max(0, qr - discount) : undefined,
  };
};

type JudgedCoupon<Coupon extends CouponValue> = {
  coupon: Coupon;
  /** The price of those cart lines to which the coupon applies. */
  spending: number;
  isApplied: boolean;
};

/** The cart's coupon row: the current or possible discount, and how much more to buy for the next one. */
export const suggestCoupon = <Coupon extends CouponValue>(judged: JudgedCoupon<Coupon>[]) => {
  const offers = judged.map(({ coupon, spending, isApplied }) => ({
    isApplied,
    discount: couponDiscount(coupon, spending),
    gap: coupon.minSpending - spending,
    reachable: couponDiscount(coupon, Math.max(spending, coupon.minSpending)),
  }));
  const applied = offers.find((offer) => offer.isApplied && offer.discount > 0);
  const best = Math.max(0, ...offers.map((offer) => offer.discount));
  const next = offers
    .filter(({ gap, reachable }) => gap > 0 && reachable > (applied?.discount ?? best))
    .sort((a, b) => a.gap - b.gap)[0];

  if (applied) {
    return {
      coupon_applied: true,
      discount: applied.discount,
      min_spending_gap: next?.gap ?? null,
      next_coupon_discount: next?.reachable ?? null,
    };
  }
  if (best > 0) return { coupon_applied: false, min_spending_gap: null, potential_discount: best };
  return { coupon_applied: false, min_spending_gap: next?.gap ?? null, potential_discount: next?.reachable ?? null };
};
