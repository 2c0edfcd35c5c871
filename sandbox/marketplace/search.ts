import { branchesOf, brandOf, pageOfTag, sortByDistance, tagOf } from '../world/catalogue/lookup';
import type { Branch, Brand, Package } from '../world/catalogue/types';
import type { LocalText } from '../world/LocalText';
import { isInside, parseArea } from '../world/position';
import type { World } from '../world/world';
import { branchCard, packagesAt } from './cards/branchCard';
import { brandGroups } from './cards/brandGroups';
import { packageListPage } from './cards/packageListPage';
import type { Handlers } from './handlers';
import { filtersOf } from './listing';
import { pageOf } from './paging';
import type { View } from './view';

const wordsOf = (text: string) => text.toLowerCase().split(/\s+/).filter(Boolean);

const searchableText = (...texts: LocalText[]) =>
  texts
    .flatMap(({ en, th, id }) => [en, th, id])
    .join(' ')
    .toLowerCase();

/** The packages that contain every word in their name, brand, category or description, in any language. */
export const searchPackages = (world: World, q: string, brandId?: number): Package[] => {
  const words = wordsOf(q);
  return world.catalogue.packages.filter((pkg) => {
    if (brandId !== undefined && pkg.brandId !== brandId) return false;
    const tag = tagOf(world, pkg);
    const text = searchableText(pkg.name, pkg.about, tag.name, pageOfTag(world, tag).name, brandOf(world, pkg).name);
    return words.every((word) => text.includes(word));
  });
};

/** Whether a branch's own name, brand or address contains every word. */
export const branchMatches = (world: World, branch: Branch, q: string) => {
  const text = searchableText(brandOf(world, branch).name, branch.name, branch.address ?? branch.name);
  return wordsOf(q).every((word) => text.includes(word));
};

const searchBranches = (world: World, q: string): Branch[] => {
  const offering = new Set(searchPackages(world, q).flatMap((pkg) => branchesOf(world, pkg)));
  return world.catalogue.branches.filter((branch) => offering.has(branch) || branchMatches(world, branch, q));
};

const POPULAR_AT_ONCE = 6;

/** The names of six categories, and of others after each refresh. Every second one has a page. */
export const popularSearches = ({ world, text }: View) => {
  const { categoryTags } = world.catalogue;
  const start = world.searchRefreshes * POPULAR_AT_ONCE;
  return Array.from({ length: POPULAR_AT_ONCE }, (_, index) => categoryTags[(start + index) % categoryTags.length])
    .filter((tag) => tag !== undefined)
    .map(({ id, name }, index) => ({
      id,
      name: text(name),
      ...(index % 2 === 0 && { target_id: id, target_type: 'CategoryTag' }),
    }));
};

const topFirst = <Item extends Brand | Package>(items: Item[]) =>
  [...items].sort((a, b) => (a.topSeller ?? 100) - (b.topSeller ?? 100)).slice(0, 10);

export const searchHandlers: Handlers = {
  getSearchSuggestions: ({ view, world }) => ({
    search_discovery: popularSearches(view),
    top_products_list: topFirst(world.catalogue.packages).map(({ id, name }) => ({ id, name: view.text(name) })),
    top_brands_list: topFirst(world.catalogue.brands).map(({ id, name }) => ({
      id,
      name: view.text(name),
      image: view.picture(`logo/${id}`),
    })),
  }),
  getSearchSuggestionsRefresh: ({ view, world }) => {
    world.searchRefreshes += 1;
    return { search_discovery: popularSearches(view) };
  },
  getSearchSuggestionsQuery: ({ queries, view, world }) => {
    const words = wordsOf(queries.query);
    const matches = (title = '') => words.every((word) => title.toLowerCase().includes(word));
    const { categoryTags, brands, packages } = world.catalogue;
    const names = [...categoryTags, ...brands, ...packages].flatMap(({ name }) => {
      const [own, ...others] = [view.text(name), name.en, name.th];
      return [own, ...others].find(matches) ?? [];
    });
    const titles = [...new Set(names)].slice(0, 10);
    return { suggestions: words.length > 0 ? titles.map((title, index) => ({ id: index + 1, title })) : [] };
  },

  getSearchProductsQuery: ({ queries, view, world }) => {
    const { data, next_page } = brandGroups(view, searchPackages(world, queries.q), queries);
    return { data, meta: next_page ? { next_page } : null };
  },
  getSearchBrandsFiltersQuery: ({ queries, view, world }) =>
    filtersOf(view, searchPackages(world, queries.q), queries, { hasPlaces: true }),
  getSearchBranchesQuery: ({ queries, view, world }) => {
    const area = parseArea(queries.viewport_coordinates);
    const found = searchBranches(world, queries.q).filter((branch) => !area || isInside(branch, area));
    const { items, next_page } = pageOf(sortByDistance(found, view.distanceTo), queries.page, area ? found.length : 10);
    const wanted = new Set(searchPackages(world, queries.q));
    return {
      data: items.map((branch) => {
        const offered = packagesAt(view, branch);
        return branchCard(view, branch, offered.find((pkg) => wanted.has(pkg)) ?? offered[0]);
      }),
      meta: next_page ? { next_page } : null,
    };
  },

  getSearchBrandPackagesQuery: ({ params, queries, view, world }) =>
    packageListPage(view, searchPackages(world, queries.q, params.brand_id), queries),
  getSearchBrandPackagesFiltersQuery: ({ params, queries, view, world }) =>
    filtersOf(view, searchPackages(world, queries.q, params.brand_id), queries, { hasPlaces: false }),
};
