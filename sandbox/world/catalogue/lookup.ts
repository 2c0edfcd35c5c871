/*
 * Resolves the ids that link catalogue records to each other, and orders branches by a distance
 * that the caller supplies.
 */
import type { World } from '../world';
import type { Branch, Brand, CategoryTag, Package, ShoppingPage } from './types';

/**
 * Scans the list and returns the first match; what only serves to name the missing record in the
 * error.
 */
const by = <Item extends { id: number }>(items: Item[], id: number, what: string): Item => {
  const item = items.find((candidate) => candidate.id === id);
  if (!item) throw new Error(`The catalogue has no ${what} ${id}`);
  return item;
};

/** These are only for ids from the catalogue itself, as they throw if an id is unknown. Ids from a request need `find`. */
export const brandOf = ({ catalogue }: World, { brandId }: { brandId: number }): Brand =>
  by(catalogue.brands, brandId, 'brand');
export const tagOf = ({ catalogue }: World, { tagId }: Package): CategoryTag =>
  by(catalogue.categoryTags, tagId, 'category tag');
export const pageOfTag = ({ catalogue }: World, { pageId }: CategoryTag): ShoppingPage =>
  by(catalogue.shoppingPages, pageId, 'shopping page');

/**
 * The result follows catalogue order, not the order of branchIds, and ids without a branch are
 * silently left out.
 */
export const branchesOf = ({ catalogue }: World, { branchIds }: Package): Branch[] =>
  catalogue.branches.filter(({ id }) => branchIds.includes(id));

const nearestFirst = (distanceTo: (branch: Branch) => number) => (a: Branch, b: Branch) =>
  distanceTo(a) - distanceTo(b);

/**
 * Sorts a copy, because sort works in place and would reorder the caller's array.
 */
export const sortByDistance = (branches: Branch[], distanceTo: (branch: Branch) => number) =>
  [...branches].sort(nearestFirst(distanceTo));
