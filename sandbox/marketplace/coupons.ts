/*
 * Lists, collects and applies coupons, and names the packages or branches that a coupon covers.
 * The wallet is `user.coupons`, a map from coupon id to number of uses, where having an entry at
 * all counts as collected. An online coupon is applied by writing `cart.couponId`, a walk-in
 * coupon by writing `owner.walkInCoupon` together with its branch. Both ways collect the coupon
 * through `claimed` before they judge it, so a refusal at the later step leaves it in the wallet.
 */
import type { CouponsSchema } from '@/api/coupons/schemas';
import { nothingYet } from '../http/Refusal';
import type { WithNulls } from '../http/WithNulls';
import { couponDiscount } from '../rules/couponDiscount';
import type { User } from '../world/accounts';
import { pricedLines } from '../world/carts';
import type { Coupon } from '../world/catalogue/types';
import { isActive, judgeCoupons, walkInDiscount, walletAt, walletOf } from '../world/coupons';
import { text } from '../world/LocalText';
import type { World } from '../world/world';
import { ApiError, requireById } from './ApiError';
import { requireBranch } from './branches';
import { branchName } from './cards/branchCard';
import { couponCard } from './cards/couponCard';
import { requireCart } from './cart';
import type { Handlers } from './handlers';
import { requireUser } from './userOf';
import type { View } from './view';

const UNKNOWN_CODE = text(
  'There is no coupon with this code.',
  'ไม่พบคูปองสำหรับรหัสนี้',
  'Tidak ada kupon dengan kode ini.',
);
const NOT_USABLE = text(
  'This coupon can’t be used here.',
  'ไม่สามารถใช้คูปองนี้ได้',
  'Kupon ini tidak dapat dipakai di sini.',
);

/**
 * What a card can't derive from the coupon alone. Each listing judges it by its own means: the
 * clock, the cart, or the amount spent at a branch.
 */
type Judged = { isAvailable: boolean; isApplied: boolean };

/**
 * `available` is the caller's verdict, while `active` depends on the coupon and the clock alone. A
 * walk-in coupon can thus be active and still unavailable, when `couponDiscount` gives 0 for the
 * amount spent.
 */
const walletCard = (
  view: View,
  user: User,
  coupon: Coupon,
  { isAvailable, isApplied }: Judged,
): WithNulls<CouponsSchema[number]> => {
  const { id, name, discount, isOffline, startsAt, endsAt, usesPerPerson } = coupon;
  // Undefined means not collected and 0 means collected but unused, so the status has to compare
  // with undefined. A truthiness test would show a fresh coupon as 'collect' again.
  const uses = user.coupons.get(id);
  return {
    ...couponCard(coupon),
    attributes: {
      ...couponCard(coupon).attributes,
      name: view.text(name),
      max_discount: discount.type === 'percentage' ? discount.max : discount.amount,
      available: isAvailable,
      active: isActive(coupon, view.world.clock.now()),
      offline: isOffline,
      validity: `${view.date(startsAt)} - ${view.date(endsAt)}`,
      max_per_user: usesPerPerson,
      usage_count: uses,
      status: isApplied ? 'applied' : uses === undefined ? 'collect' : 'collected',
    },
  };
};

/** Puts the coupon first that was just found by its code. */
const putFirst = (coupons: Coupon[], id: string | undefined) =>
  [...coupons].sort((a, b) => Number(String(b.id) === id) - Number(String(a.id) === id));

/**
 * Looks in the whole catalogue and not in a wallet, so the detail handlers can use it without a
 * user.
 */
const requireCoupon = ({ catalogue }: World, id: number) => requireById(catalogue.coupons, id, 'Coupon');

/**
 * A coupon without `brandIds` covers all brands. An empty list is different: it is truthy, so no
 * brand passes.
 */
const productsFor = ({ world, text: read }: View, { brandIds }: Coupon) => ({
  available_products: world.catalogue.packages
    .filter(({ brandId, isVisible }) => isVisible && (!brandIds || brandIds.includes(brandId)))
    .map(({ name }) => read(name)),
});

/**
 * With `brandIds` [3, 5], a `brandId` of 5 leaves the branches of brand 5, and a `brandId` of 4
 * leaves none. Without `brandId`, all brands of the coupon stay in.
 */
const branchesFor = (view: View, { brandIds }: Coupon, brandId?: number) => ({
  available_branches: view.world.catalogue.branches
    .filter((branch) => branch.takesWalkInCoupons && (!brandIds || brandIds.includes(branch.brandId)))
    .filter((branch) => !brandId || branch.brandId === brandId)
    .map((branch) => branchName(view, branch)),
});

/** Adds a coupon to the wallet, for good. */
const claim = ({ world, text: read }: View, user: User, coupon: Coupon) => {
  // Comes before the look into the wallet, so a coupon collected earlier is refused too once it is
  // no longer active.
  if (!isActive(coupon, world.clock.now())) throw new ApiError(422, read(NOT_USABLE));
  // Keeps the count of a coupon that is already there. Setting 0 again would wipe the uses that
  // `walletCard` reports.
  if (!user.coupons.has(coupon.id)) user.coupons.set(coupon.id, 0);
};

/** Adds a coupon that the wallet offers, and returns it. */
const claimed = (view: View, user: User, id: number) => {
  // `walletOf` is asked for either walk-in or online coupons, so the catalogue has to tell the
  // kind first.
  const { isOffline } = requireCoupon(view.world, id);
  // Searching the wallet, and not the catalogue again, keeps out coupons that exist but aren't
  // offered to this user. The callers compare this object by identity with those from
  // `judgeCoupons` and `walletAt`, so these must hand out the same objects, not copies.
  const coupon = requireById(walletOf(view.world, user, isOffline), id, 'Coupon');
  claim(view, user, coupon);
  return coupon;
};

export const couponHandlers: Handlers = {
  getCombinedCoupons: ({ queries, user, world, view, now }) => {
    const owner = requireUser(user);
    // A branch wins over a brand: if both are sent, `brand_id` is ignored.
    const brandId = queries.branch_id ? requireBranch(world, queries.branch_id).brandId : queries.brand_id;
    const coupons = walletOf(world, owner, queries.sort === 'offline', brandId);
    return {
      data: putFirst(coupons, queries.promocode_id).map((coupon) =>
        walletCard(view, owner, coupon, { isAvailable: isActive(coupon, now), isApplied: false }),
      ),
    };
  },

  getCartsCoupons: (call) => {
    const { world, view, params, queries } = call;
    const user = requireUser(call.user);
    const cart = requireCart(call, params.cart_id);
    const judged = judgeCoupons(world, user, cart, pricedLines(world, cart));
    const coupons = judged.map(({ coupon }) => coupon);
    return {
      data: putFirst(coupons, queries.promocode_id).map((coupon) => {
        // `putFirst` may have changed the order, so the verdict is found by the coupon object and
        // not by its position.
        const { isUsable = false, isApplied = false } = judged.find((one) => one.coupon === coupon) ?? {};
        return walletCard(view, user, coupon, { isAvailable: isUsable, isApplied });
      }),
    };
  },

  getOfflineCoupons: ({ params, queries: { consumption }, user, world, view, now }) => {
    const owner = requireUser(user);
    const branch = requireBranch(world, params.location_id);
    const coupons = walletAt(world, owner, branch);
    // No coupons at this branch means a refusal here, where the other two listings return an empty
    // list.
    if (coupons.length === 0) throw nothingYet(404);
    return {
      data: coupons.map((coupon) =>
        walletCard(view, owner, coupon, {
          isAvailable: isActive(coupon, now) && couponDiscount(coupon, consumption) > 0,
          isApplied:
            owner.walkInCoupon?.couponId === coupon.id && walkInDiscount(world, owner, branch.id, consumption) > 0,
        }),
      ),
    };
  },

  getCouponOnlineDetails: ({ params, world, view }) => productsFor(view, requireCoupon(world, params.coupon_id)),
  getCombinedCouponDetails: ({ params, world, view }) => productsFor(view, requireCoupon(world, params.coupon_id)),
  getCouponOfflineDetails: ({ params, world, view }) => branchesFor(view, requireCoupon(world, params.coupon_id)),
  getBrandCouponOfflineDetails: ({ params, world, view }) =>
    branchesFor(view, requireCoupon(world, params.coupon_id), params.brand_id),
  getBranchCouponOfflineDetails: ({ params, world, view }) =>
    branchesFor(view, requireCoupon(world, params.coupon_id), requireBranch(world, params.branch_id).brandId),

  changeCombinedCouponStatus: ({ params, user, view }) => {
    claimed(view, requireUser(user), params.combined_coupon_id);
    return { status: 'ok' };
  },

  /** A cart has one coupon. Applying the same one again removes it. */
  changeCartsCouponStatus: (call) => {
    const { params, queries, world, view } = call;
    const user = requireUser(call.user);
    const cart = requireCart(call, params.cart_id);
    const coupon = claimed(view, user, params.coupon_id);
    // Any status but 'apply' ends here, after `claimed` has collected the coupon and before the
    // cart is touched.
    if (queries.status !== 'apply') return { status: 'ok' };
    const judged = judgeCoupons(world, user, cart, pricedLines(world, cart)).find((one) => one.coupon === coupon);
    if (!judged?.isUsable) throw new ApiError(422, view.text(NOT_USABLE));
    cart.couponId = judged.isApplied ? null : coupon.id;
    return { status: 'ok' };
  },

  changeOfflinePaymentCouponStatus: ({ params, queries, user, world, view }) => {
    const owner = requireUser(user);
    const branch = requireBranch(world, params.location_id);
    const coupon = claimed(view, owner, params.coupon_id);
    if (queries.status !== 'apply') return { status: 'ok' };
    // Both parts must match. With coupon 7 applied at branch 2, a request for coupon 7 at branch 3
    // isn't a removal: it moves the coupon to branch 3, if it fits there.
    const isApplied = owner.walkInCoupon?.couponId === coupon.id && owner.walkInCoupon.branchId === branch.id;
    const fits = walletAt(world, owner, branch).includes(coupon);
    // These checks guard applying only. Removing skips them, so a coupon can be taken off even
    // when the amount spent no longer earns a discount.
    if (!isApplied && (!fits || couponDiscount(coupon, queries.consumption) === 0)) {
      throw new ApiError(422, view.text(NOT_USABLE));
    }
    owner.walkInCoupon = isApplied ? null : { couponId: coupon.id, branchId: branch.id };
    return { status: 'ok' };
  },

  // Calls `claim` directly and not `claimed`, so a code can bring in a coupon that `walletOf`
  // doesn't offer.
  searchCoupon: ({ queries, user, world, view }) => {
    const owner = requireUser(user);
    const code = queries.promocode.trim().toUpperCase();
    // Both sides are in upper case, so ' save10 ' finds 'Save10'. A coupon without a code gives
    // undefined here, which equals no string.
    const coupon = world.catalogue.coupons.find(({ promocode }) => promocode?.toUpperCase() === code);
    if (!coupon) throw new ApiError(422, view.text(UNKNOWN_CODE));
    // Has to come before `claim`, so that a coupon already held gets 'ok' even after it has ended.
    // The answer has no `id`, unlike the one for a newly added coupon.
    if (owner.coupons.has(coupon.id)) return { status: 'ok' };
    claim(view, owner, coupon);
    return { status: 'ok', id: coupon.id };
  },
};
