import { suggestCoupon } from '../rules/cartTotals';
import { couponDiscount } from '../rules/couponDiscount';
import type { User } from './accounts';
import { type Cart, type CartPricedLine, spendingFor } from './carts';
import type { Branch, Coupon } from './catalogue/types';
import type { World } from './world';

export const isActive = ({ startsAt, endsAt }: Coupon, now: Date) => startsAt <= now && now < endsAt;

const isUsedUp = ({ id, usesPerPerson }: Coupon, user: User) => (user.coupons.get(id) ?? 0) >= usesPerPerson;

/** The coupons that a user's wallet shows. Those with a code appear once it was entered, and used ones disappear. */
export const walletOf = ({ catalogue }: World, user: User, isOffline: boolean, brandId?: number) =>
  catalogue.coupons.filter(
    (coupon) =>
      coupon.isOffline === isOffline &&
      (!coupon.promocode || user.coupons.has(coupon.id)) &&
      (!brandId || !coupon.brandIds || coupon.brandIds.includes(brandId)) &&
      !isUsedUp(coupon, user),
  );

/** The walk-in coupons that are valid at a branch. */
export const walletAt = (world: World, user: User, { brandId, takesWalkInCoupons }: Branch) =>
  takesWalkInCoupons ? walletOf(world, user, true, brandId) : [];

/** Checks the coupons against the current cart. An applied one that no longer fits stays in the wallet, but gives no discount. */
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

/** Suggests no coupon for brands that aren't in the cart. */
export const suggestionOf = (judged: JudgedCartCoupon[], now: Date) =>
  suggestCoupon(judged.filter(({ coupon, spending }) => isActive(coupon, now) && (!coupon.brandIds || spending > 0)));

/** The discount of the user's walk-in coupon for a bill at this branch. */
export const walkInDiscount = (world: World, user: User, branchId: number, consumption: number) => {
  const branch = world.catalogue.branches.find(({ id }) => id === branchId);
  if (!branch || user.walkInCoupon?.branchId !== branchId) return 0;
  const coupon = walletAt(world, user, branch).find(({ id }) => id === user.walkInCoupon?.couponId);
  return coupon && isActive(coupon, world.clock.now()) ? couponDiscount(coupon, consumption) : 0;
};

export const countUse = (user: User, couponId: number) => {
  user.coupons.set(couponId, (user.coupons.get(couponId) ?? 0) + 1);
};
