/*
 * Filters and sorts packages, turns them into full cards and cuts out the requested page. The
 * cards are built before the cut, so the cost grows with the number of matches, not with the page.
 */
import type { ProductsBrandResponse } from '@/api/catalogue/schemas';
import type { WithNulls } from '../../http/WithNulls';
import type { Package } from '../../world/catalogue/types';
import { applyFilters, type ListingQueries, sortListing } from '../listing';
import { pageOf } from '../paging';
import type { View } from '../view';
import { packageCard } from './packageCards';

/** The packages that match the filters, sorted as requested. */
export const filteredCards = (view: View, packages: Package[], queries: ListingQueries) =>
  sortListing(view, applyFilters(view.world, packages, queries), queries).map(({ pkg }) => packageCard(view, pkg));

/** A page of packages that aren't grouped by brand. */
export const packageListPage = (
  view: View,
  packages: Package[],
  queries: ListingQueries & { page?: number },
  name?: string,
): WithNulls<ProductsBrandResponse> => {
  // Without a name the key is left out of meta; an empty name would still be sent.
  const { items, next_page } = pageOf(filteredCards(view, packages, queries), queries.page, 6);
  return { data: items, meta: { next_page, ...(name !== undefined && { name }) } };
};
