/*
 * Builds the list entry of a branch and holds the selections that the pages of brands and branches
 * share with it. Records come from the catalogue, while the view supplies texts, pictures and
 * distances. A price range is taken from whatever packages the caller hands in, here all those at
 * the branch.
 */
import type { BranchDataItemSchema } from '@/api/branches/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { lowestPrice } from '../../rules/prices';
import { brandOf } from '../../world/catalogue/lookup';
import type { Branch, Package } from '../../world/catalogue/types';
import { nullIfEmpty } from '../paging';
import type { View } from '../view';
import { categoryName } from './packageCards';

/**
 * Packages name their branches, not the other way round, so this goes through the whole catalogue
 * and keeps its order.
 */
export const packagesAt = ({ world }: View, { id }: Branch) =>
  world.catalogue.packages.filter(({ branchIds }) => branchIds.includes(id));

export const priceRange = (packages: Package[]) => {
  const prices = packages.filter(({ isVisible }) => isVisible).map(lowestPrice);
  // Lowest prices of 900, 1500 and 1200 give [900, 1500]. Without a visible package there is no
  // range, as `Math.min` of nothing would be Infinity.
  return prices.length > 0 ? [Math.min(...prices), Math.max(...prices)] : undefined;
};

/**
 * The order is that of the catalogue, not of `optionIds`, and ids without an option are left out.
 */
export const optionsOf = ({ world, text }: View, optionIds: number[]) =>
  world.catalogue.brandOptions
    .filter(({ id }) => optionIds.includes(id))
    .map(({ id, type, name }) => ({ id, type, name: text(name) }));

/** A branch's full name: the brand and the place. */
export const branchName = (view: View, branch: Branch) =>
  `${view.text(brandOf(view.world, branch).name)} - ${view.text(branch.name)}`;

/** A branch in a list; `shown` is the package for which it is listed. */
export const branchCard = (view: View, branch: Branch, shown?: Package): WithNulls<BranchDataItemSchema> => {
  const brand = brandOf(view.world, branch);
  // Without `shown`, `package` is undefined and drops out of the JSON. Its price belongs to that
  // package alone, while `price_range` spans all visible ones at the branch.
  return {
    id: String(branch.id),
    type: 'location',
    attributes: {
      name: branchName(view, branch),
      address: branch.address && view.text(branch.address),
      brand_id: brand.id,
      brand_image: view.picture(`logo/${brand.id}`),
      brand_options: nullIfEmpty(optionsOf(view, brand.optionIds).map(({ name, type }) => ({ name, type }))),
      coordinates: [branch.latitude, branch.longitude],
      lat: branch.latitude,
      lng: branch.longitude,
      distance: view.knownDistanceTo(branch),
      location_photo: view.picture(`branch/${branch.id}`),
      price_range: priceRange(packagesAt(view, branch)),
      package: shown && {
        id: shown.id,
        name: view.text(shown.name),
        brand_name: view.text(brand.name),
        category: categoryName(view, shown),
        price: lowestPrice(shown),
        rebate: shown.priceWithRebate !== undefined,
        redirect: { type: 'Package', id: shown.id },
      },
    },
  };
};
