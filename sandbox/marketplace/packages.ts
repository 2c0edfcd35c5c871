/*
 * Answers the requests about one package: its page, previews, reviews, branches, related packages
 * and installments. Each handler finds the package through requirePackage and leaves the layout of
 * the answer to the cards and the product modules. Nothing here changes the world. Lists are
 * sorted and filtered in full before they are cut, so pages and counts agree with each other.
 */
import { INSTALLMENTS_FROM, installmentPlans, leftToInstallments } from '../rules/installments';
import { lowestPrice } from '../rules/prices';
import { branchesOf, sortByDistance } from '../world/catalogue/lookup';
import { ratingOf } from '../world/catalogue/ratings';
import type { Package } from '../world/catalogue/types';
import type { World } from '../world/world';
import { branchCard } from './cards/branchCard';
import { packageCard } from './cards/packageCards';
import { reviewPage } from './cards/reviewCard';
import type { Handlers } from './handlers';
import { pageOf } from './paging';
import { productPage } from './product/productPage';
import { previewsOf } from './product/productTexts';
import { requirePackage } from './product/requirePackage';
import type { View } from './view';

/**
 * Both branch endpoints use this, so the paged list and the cart's full list have the same order.
 */
const branchesFor = (view: View, pkg: Package) => sortByDistance(branchesOf(view.world, pkg), view.distanceTo);

/** Other packages that the branch offers, the cheapest first. */
const relatedPackages = ({ catalogue }: World, pkg: Package, branchId: number) =>
  catalogue.packages
    .filter(
      ({ id, branchIds, isVisible, buying }) =>
        id !== pkg.id && branchIds.includes(branchId) && isVisible && buying !== 'agent',
    )
    .sort((a, b) => lowestPrice(a) - lowestPrice(b));

/**
 * In relatedPackages above, only the exact value "agent" is left out; "agent_or_qr" and
 * "cart_or_agent" stay in. Its filter makes a new array, so the sort does not reorder the
 * catalogue.
 */
export const packageHandlers: Handlers = {
  getProduct: ({ params, view, world }) => {
    const pkg = requirePackage(world, params.id);
    return { data: { id: String(pkg.id), type: 'package', attributes: productPage(view, pkg) } };
  },
  getProductPreviews: ({ params, view, world }) => ({
    data: previewsOf(view, requirePackage(world, params.id)).map(({ id, description }) => ({
      id,
      type: 'package_preview',
      attributes: { description },
    })),
  }),
  getProductReviews: ({ params, queries, view, world }) =>
    reviewPage(view, ratingOf(world, requirePackage(world, params.id)), queries),
  getProductBranches: ({ params, queries, view, world }) => {
    const pkg = requirePackage(world, params.id);
    const branches = branchesFor(view, pkg);
    // Pages hold 3 branches, but total_count is taken from the whole list: with 7 branches, page 3
    // has one item, next_page null and a count of 7.
    const { items, next_page } = pageOf(branches, queries.page, 3);
    return {
      data: items.map((branch) => branchCard(view, branch, pkg)),
      meta: { next_page, total_count: branches.length },
    };
  },
  getProductCartBranches: ({ params, view, world }) => {
    const pkg = requirePackage(world, params.id);
    return { data: branchesFor(view, pkg).map((branch) => branchCard(view, branch, pkg)) };
  },

  getProductCartRelatedProducts: ({ params, queries, view, world }) => {
    // An unknown or missing cart gives undefined, and then no package is filtered out as already
    // chosen.
    const inCart = world.carts.find(({ slug }) => slug === queries.cart_url)?.lines.map(({ packageId }) => packageId);
    const related = relatedPackages(world, requirePackage(world, params.id), queries.location_id);
    // Packages in the cart go first and the cut to 8 comes after, so a chosen package does not use
    // up a place.
    const others = related.filter(({ id }) => !inCart?.includes(id)).slice(0, 8);
    return { data: others.map((other) => packageCard(view, other)) };
  },

  getProductInstallments: ({ params, world }) => {
    // A package without a rebate falls back to its normal price, so both price fields are then
    // equal.
    const { price, priceWithRebate = price } = requirePackage(world, params.id);
    // The remaining amount is sent only when it is above zero. Otherwise the spread of false adds
    // no field at all.
    const left = leftToInstallments(priceWithRebate);
    return {
      data: {
        id: String(params.id),
        type: 'installments',
        attributes: {
          price,
          price_with_rebate: priceWithRebate,
          installments_per_month: installmentPlans(priceWithRebate),
          ...(left > 0 && { left_to_installment: { left, start_price: INSTALLMENTS_FROM } }),
        },
      },
    };
  },
};
