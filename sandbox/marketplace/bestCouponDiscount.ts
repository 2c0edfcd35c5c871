import { couponDiscount } from '../rules/couponDiscount';
import type { Coupon, Package } from '../world/catalogue/types';
import type { World } from '../world/world';

/** Coupons that everybody can collect now for a brand's packages, or for a bill at its branches. */
export const openCoupons = ({ catalogue, clock }: World, brandId: number, isOffline: boolean): Coupon[] =>
  catalogue.coupons.filter(
    (coupon) =>
      coupon.isOffline === isOffline &&
      coupon.promocode === null &&
      coupon.startsAt <= clock.now() &&
      coupon.endsAt > clock.now() &&
      (coupon.brandIds === null || coupon.brandIds.includes(brandId)),
  );

/** The highest discount that a coupon gives on one package. */
export const bestCouponDiscount = (world: World, { brandId, price, priceWithRebate = price }: Package) =>
  Math.max(0, ...openCoupons(world, brandId, false).map((coupon) => couponDiscount(coupon, priceWithRebate)));

const USUAL_BILL = 2000;

/** The discount of the best coupon for a bill at the brand's branches. */
export const bestWalkInDiscount = (world: World, brandId: number) => {
  const [best] = openCoupons(world, brandId, true).sort(
    (a, b) => couponDiscount(b, USUAL_BILL) - couponDiscount(a, USUAL_BILL),
  );
  if (best?.discount.type === 'value') return { discount_type: 'value', discount: best.discount.amount };
  return { discount_type: 'percentage', discount: best?.discount.percent ?? 0 };
};
