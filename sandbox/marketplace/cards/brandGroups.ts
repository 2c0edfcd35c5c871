/*
 * Groups a listing of packages by brand and cuts it into pages of brands, not of packages. A group
 * shows only the packages that passed the filters, and its places, distance and price range follow
 * from them, so the same brand can look different under other filters.
 */
import type { BrandGroupSchema } from '@/api/catalogue/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { brandOf } from '../../world/catalogue/lookup';
import { brandRatingOf } from '../../world/catalogue/ratings';
import type { Brand, Coupon } from '../../world/catalogue/types';
import { openCoupons } from '../bestCouponDiscount';
import { applyFilters, type Listed, type ListingQueries, sortListing } from '../listing';
import { pageOf } from '../paging';
import type { View } from '../view';
import { priceRange } from './branchCard';
import { packageCard } from './packageCards';

/**
 * The type tells how to read `discount`: as an amount or as a percentage.
 */
const exclusive = (coupon: Coupon | undefined) =>
  coupon && {
    id: coupon.id,
    discount_type: coupon.discount.type,
    discount: coupon.discount.type === 'value' ? coupon.discount.amount : coupon.discount.percent,
  };

/**
 * A coupon whose `brandIds` is null holds for all brands, so it is not exclusive to this one. The
 * first match is taken, not the highest discount.
 */
const ownCoupon = ({ world }: View, brandId: number, isOffline: boolean) =>
  openCoupons(world, brandId, isOffline).find(({ brandIds }) => brandIds !== null);

const brandGroup = (view: View, brand: Brand, listed: Listed[]): WithNulls<BrandGroupSchema> => {
  const { rating, quote } = brandRatingOf(view.world, brand.id);
  // Packages of a brand often share branches; the set keeps each branch once.
  const branches = [...new Set(listed.flatMap((entry) => entry.branches))];
  const [online, offline] = [ownCoupon(view, brand.id, false), ownCoupon(view, brand.id, true)];
  return {
    id: String(brand.id),
    type: 'brand',
    attributes: {
      name: view.text(brand.name),
      image: view.picture(`logo/${brand.id}`),
      brand_review: quote && view.text(quote),
      rating,
      top_seller_label: brand.topSeller,
      // A brand that visits the user at home has no distance.
      distance: branches.length > 0 ? Math.min(...branches.map(view.knownDistanceTo).map(Number)) : 0,
      location: branches.map(({ latitude, longitude }) => [latitude, longitude]),
      price_range: priceRange(listed.map(({ pkg }) => pkg)),
      packages: listed.map(({ pkg }) => packageCard(view, pkg)),
      redirect: { type: 'Brand', id: brand.id },
      exclusive_coupons: online || offline ? { online: exclusive(online), offline: exclusive(offline) } : null,
    },
  };
};

/** A page of a listing, grouped by brand in the order of the packages. A map gets all brands of its area at once. */
export const brandGroups = (
  view: View,
  packages: Parameters<typeof applyFilters>[1],
  queries: ListingQueries & { page?: number },
) => {
  // Sorting must come before grouping, since the groups take over this order.
  const listed = sortListing(view, applyFilters(view.world, packages, queries), queries);
  const groups = new Map<Brand, Listed[]>();
  for (const entry of listed) {
    const brand = brandOf(view.world, entry.pkg);
    // A map keeps the order in which keys were added: packages A1, B1, A2 give A with A1 and A2,
    // then B with B1. `brandOf` must return the same object for the same brand, or its group would
    // split.
    groups.set(brand, [...(groups.get(brand) ?? []), entry]);
  }
  // Without a map area, 12 brands come as pages of 5, 5 and 2.
  const { items, next_page } = pageOf([...groups], queries.page, queries.viewport_coordinates ? groups.size : 5);
  return { data: items.map(([brand, entries]) => brandGroup(view, brand, entries)), next_page };
};
