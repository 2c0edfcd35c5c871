/*
 * Answers the endpoints about a branch, its packages and the branches that take walk-in coupons.
 * The handlers get values that are already parsed, pick records from the catalogue and leave their
 * shape to the shared cards. The package list and its filters use the same selection, so that both
 * speak of the same packages.
 */
import { brandOf, sortByDistance } from '../world/catalogue/lookup';
import { isInside, parseArea } from '../world/position';
import type { World } from '../world/world';
import { requireById } from './ApiError';
import { openCoupons } from './bestCouponDiscount';
import { branchCard, branchName, optionsOf, packagesAt } from './cards/branchCard';
import { couponCard } from './cards/couponCard';
import { filteredCards, packageListPage } from './cards/packageListPage';
import type { Handlers } from './handlers';
import { filtersOf } from './listing';
import { nullIfEmpty, pageOf } from './paging';
import { searchPackages } from './search';
import type { View } from './view';

/**
 * Throws a 404 "Branch not found" for an unknown id, which ends the handler.
 */
export const requireBranch = ({ catalogue }: World, id: number) => requireById(catalogue.branches, id, 'Branch');

/**
 * Keeps the order of `packagesAt`, not that of the search. The set compares objects by identity,
 * so this works only while the search returns the catalogue's own package objects.
 */
const packagesFor = (view: View, branchId: number, q = '') => {
  const wanted = new Set(searchPackages(view.world, q));
  return packagesAt(view, requireBranch(view.world, branchId)).filter((pkg) => wanted.has(pkg));
};

export const branchHandlers: Handlers = {
  // The two coupon fields differ when empty. `offline_coupons` is null if the branch takes no
  // walk-in coupons, and an empty list if it takes them but none is open now.
  getBranch: ({ params, queries, view, world }) => {
    const branch = requireBranch(world, params.id);
    const brand = brandOf(world, branch);
    return {
      data: {
        id: String(branch.id),
        type: 'location',
        attributes: {
          name: branchName(view, branch),
          address: branch.address && view.text(branch.address),
          brand_id: brand.id,
          brand_name: view.text(brand.name),
          brand_image: view.picture(`logo/${brand.id}`),
          brand_options: optionsOf(view, brand.optionIds),
          business_hours: branch.hours && view.text(branch.hours),
          distance: view.knownDistanceTo(branch),
          lat: branch.latitude,
          lng: branch.longitude,
          media: {
            branch: [
              { image: view.picture(`branch/${branch.id}`) },
              ...[1, 2].map((number) => ({ image: view.picture(`room/${branch.id}-${number}`) })),
            ],
          },
          online_coupons: nullIfEmpty(openCoupons(world, brand.id, false).map(couponCard)),
          offline_coupons: branch.takesWalkInCoupons ? openCoupons(world, brand.id, true).map(couponCard) : null,
          packages: filteredCards(view, packagesFor(view, branch.id), queries),
        },
      },
    };
  },
  getBranchPackages: ({ params, queries, view }) =>
    packageListPage(
      view,
      packagesFor(view, params.id, queries.q),
      queries,
      branchName(view, requireBranch(view.world, params.id)),
    ),
  // Needs the same `q` as the list, or the filters would describe other packages.
  getBranchPackagesFilters: ({ params, queries, view }) =>
    filtersOf(view, packagesFor(view, params.id, queries.q), queries, { hasPlaces: false }),

  getOfflineDiscountBranch: ({ queries, view, world }) => {
    const area = parseArea(queries.viewport_coordinates);
    // Without an area, every branch that takes walk-in coupons stays in.
    const giving = world.catalogue.branches.filter(
      (branch) => branch.takesWalkInCoupons && (!area || isInside(branch, area)),
    );
    // A map shows its whole area at once, so the page is as long as the list: 37 branches in the
    // area make one page of 37. Without an area, the same 37 come nearest first in pages of 10.
    const { items, next_page } = pageOf(
      sortByDistance(giving, view.distanceTo),
      queries.page,
      area ? giving.length : 10,
    );
    // On the last page `meta` itself is null, not just its `next_page`.
    return { data: items.map((branch) => branchCard(view, branch)), meta: next_page ? { next_page } : null };
  },
};
