import { suggestCoupon } from '../rules/cartTotals';
import { couponDiscount } from '../rules/couponDiscount';
import type { User } from './accounts';
import { type Cart, type CartPricedLine, spendingFor } from './carts';
import type { Branch, Coupon } from './catalogue/types';
import type { World } from './world';

export const isActive = ({ startsAt, endsAt }: Coupon, now: Date) => startsAt <= now && now < endsAt;

const isUsedUp = ({ id, usesPerPerson }: Coupon, user: User) => (user.coupons.get(id) ?? 0) >= usesPerPerson;

/** What a person's wallet shows: used-up coupons are gone, those with a code come in with it. */
export const walletOf = ({ catalogue }: World, user: User, isOffline: boolean, brandId?: number) =>
  catalogue.coupons.filter(
    (coupon) =>
      coupon.isOffline === isOffline &&
      (!coupon.promocode || user.coupons.has(coupon.id)) &&
      (!brandId || !coupon.brandIds || coupon.brandIds.includes(brandId)) &&
      !isUsedUp(coupon, user),
  );

/** The walk-in coupons that count at a branch. */
export const walletAt = (world: World, user: User, { brandId, takesWalkInCoupons }: Branch) =>
  takesWalkInCoupons ? walletOf(world, user, true, brandId) : [];

/** The coupons of a cart as it is now: an applied one that no longer fits stays in the wallet and takes nothing off. */
export const judgeCoupons = (world: World, user: User | undefined, cart: Cart, lines: CartPricedLine[]) => {
  if (!user) return [];
  const now = world.clock.now();
  return walletOf(world, user, false).map((coupon) => {
    const spending = spendingFor(coupon, lines);
    const isUsable = isActive(coupon, now) && couponDiscount(coupon, spending) > 0;
    return { coupon, spending, isUsable, isApplied: isUsable && cart.couponId === coupon.id };
  });
};

type JudgedCartCoupon = ReturnType<typeof judgeCoupons>[number];

export const appliedDiscount = (judged: JudgedCartCoupon[]) => {
  const applied = judged.find(({ isApplied }) => isApplied);
  return applied ? couponDiscount(applied.coupon, applied.spending) : 0;
};

/** Nobody buys something of other brands for a coupon's sake: one that fits nothing in the cart is no hint. */
export const suggestionOf = (judged: JudgedCartCoupon[], now: Date) =>
  suggestCoupon(judged.filter(({ coupon, spending }) => isActive(coupon, now) && (!coupon.brandIds || spending > 0)));

/** What the person's walk-in coupon takes off a bill at this branch. */
export const walkInDiscount = (world: World, user: User, branchId: number, consumption: number) => {
  const branch = world.catalogue.branches.find(({ id }) => id === branchId);
  if (!branch || user.walkInCoupon?.branchId !== branchId) return 0;
  const coupon = walletAt(world, user, branch).find(({ id }) => id === user.walkInCoupon?.couponId);
  return coupon && isActive(coupon, world.clock.now()) ? couponDiscount(coupon, consumption) : 0;
};

export const countUse = (user: User, couponId: number) => {
  user.coupons.set(couponId, (user.coupons.get(couponId) ?? 0) + 1);
};
