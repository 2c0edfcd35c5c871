/*
 * Answers the category requests from the catalogue. Categories have two levels: a package names
 * its tag, and a tag names its page. The helpers follow these links backwards, from a page or tag
 * id to tags, packages and brands, and the handlers turn the result into cards. A list and its
 * filters start from the same helpers, so the filters are worked out from the packages that the
 * list can show.
 */
import { categoryBanners } from '../world/catalogue/banners';
import type { World } from '../world/world';
import { requireById } from './ApiError';
import { openCoupons } from './bestCouponDiscount';
import { bannerCard } from './cards/bannerCard';
import { brandGroups } from './cards/brandGroups';
import { couponCard } from './cards/couponCard';
import { compactCard } from './cards/packageCards';
import { packageListPage } from './cards/packageListPage';
import type { Handlers } from './handlers';
import { filtersOf } from './listing';
import { searchPackages } from './search';
import type { View } from './view';

const requirePage = ({ catalogue }: World, id: number) => requireById(catalogue.shoppingPages, id, 'Category');

const requireTag = ({ catalogue }: World, id: number) => requireById(catalogue.categoryTags, id, 'Category');

/**
 * The page is looked up first so that an unknown id is refused instead of giving an empty list.
 * The helpers for packages and brands of a page build on this and refuse it too.
 */
const tagsOfPage = (world: World, pageId: number) => {
  const { id } = requirePage(world, pageId);
  return world.catalogue.categoryTags.filter((tag) => tag.pageId === id);
};

/**
 * Packages don't name their page, so they are found through its tags: if the page has tags 3 and
 * 5, the packages with either tagId are returned, in catalogue order.
 */
const packagesOfPage = (world: World, pageId: number) => {
  const tagIds = new Set(tagsOfPage(world, pageId).map(({ id }) => id));
  return world.catalogue.packages.filter(({ tagId }) => tagIds.has(tagId));
};

const packagesOfTag = (world: World, id: number) => {
  const tag = requireTag(world, id);
  return world.catalogue.packages.filter(({ tagId }) => tagId === tag.id);
};

/**
 * A brand belongs to a page only through its packages there. The result follows the order of the
 * brands in the catalogue, and a brand with several packages appears once.
 */
const brandsOfPage = (world: World, pageId: number) => {
  const ids = new Set(packagesOfPage(world, pageId).map(({ brandId }) => brandId));
  return world.catalogue.brands.filter(({ id }) => ids.has(id));
};

/** The packages of a list that the brand sells and that match the search text. */
const ofBrand = <Sold extends { id: number }>(world: World, packages: Sold[], brandId: number, q: string) => {
  // The search covers the whole brand, so its result is only used as a set of ids. Filtering the
  // given list with it keeps the packages inside the category and in their order.
  const wanted = new Set(searchPackages(world, q, brandId).map(({ id }) => id));
  return packages.filter(({ id }) => wanted.has(id));
};

/**
 * The null is a regular entry: a carousel that lands on it has no colour.
 */
const COLORS = ['blue', 'green', 'red', null];

/** The two tags of a category page with the most packages. */
const tagCarousels = (view: View, pageId: number) => {
  // Only the new array made by map is sorted, so the catalogue keeps its order. Tags with equally
  // many packages stay in catalogue order, and a page with one tag gives one carousel.
  const tags = tagsOfPage(view.world, pageId)
    .map((tag) => ({ tag, packages: packagesOfTag(view.world, tag.id) }))
    .sort((a, b) => b.packages.length - a.packages.length)
    .slice(0, 2);
  // The colour starts at a place that depends on the page and moves on by one per carousel. For
  // page 6 the first is 6 % 4 = 2, 'red', and the second 7 % 4 = 3, none. Each carousel shows at
  // most the first 8 packages of its tag.
  return tags.map(({ tag, packages }, index) => ({
    id: String(tag.id),
    attributes: {
      display_name: view.text(tag.name),
      color: COLORS[(pageId + index) % COLORS.length] ?? null,
      position: index + 1,
      redirect: null,
      category_tag: {
        data: {
          id: String(tag.id),
          attributes: { packages: { data: packages.slice(0, 8).map((pkg) => compactCard(view, pkg)) } },
        },
      },
    },
  }));
};

const couponsOfPage = ({ world }: View, pageId: number) => {
  // A coupon that is open for several brands of the page comes up once for each of them.
  const coupons = brandsOfPage(world, pageId).flatMap(({ id }) => openCoupons(world, id, false));
  // The Set removes these repeats by object, so it depends on openCoupons returning the same
  // object for the same coupon each time.
  return { data: [...new Set(coupons)].map(couponCard) };
};

/** Tags of the menu that don't open their own page: whitening leads to a campaign. */
const MENU_REDIRECTS: Record<number, { type: string; id: number }> = { 105: { type: 'MobileWidget', id: 301 } };

export const categoryHandlers: Handlers = {
  // The menu has an entry for each page, followed by a tab with the brands, grouped by page again.
  // A brand that sells on two pages is listed under both. A tag id in a menu group has to exist,
  // because requireTag is called for each one and a failure there would stop the whole menu. Tags
  // without an entry in MENU_REDIRECTS get an undefined redirect, which JSON leaves out.
  getCategories: ({ view, world }) => ({
    data: [
      ...world.catalogue.shoppingPages.map((page) => ({
        id: String(page.id),
        type: 'shopping_pages' as const,
        attributes: {
          shopping_page: {
            id: page.id,
            name: view.text(page.name),
            category_groups: page.groups.map((group) => ({
              id: group.id,
              name: view.text(group.name),
              sub_category_groups: group.parts.map((part) => ({
                id: part.id,
                name: view.text(part.name),
                category_tags: part.tagIds.map((id) => ({
                  id,
                  name: view.text(requireTag(world, id).name),
                  redirect: MENU_REDIRECTS[id],
                })),
              })),
            })),
          },
        },
      })),
      {
        id: 'brands',
        type: 'brands_tab' as const,
        attributes: {
          name: 'Brands',
          brand_groups: world.catalogue.shoppingPages.map((page) => ({
            id: String(page.id),
            name: view.text(page.name),
            sub_category_groups: [
              {
                id: `${page.id}-brands`,
                name: view.text(page.name),
                brands: brandsOfPage(world, page.id).map(({ id, name }) => ({
                  id,
                  name: view.text(name),
                  image: view.picture(`logo/${id}`),
                })),
              },
            ],
          })),
        },
      },
    ],
  }),

  // The queries affect only the brand groups. The carousels and coupons come from the whole page,
  // so they stay the same when the user filters or moves to the next page.
  getCategoryBrands: ({ params, queries, view, world }) => {
    const { name, slug } = requirePage(world, params.id);
    const { data, next_page } = brandGroups(view, packagesOfPage(world, params.id), queries);
    return {
      data,
      meta: {
        next_page,
        name: view.text(name),
        url: slug,
        tag_carousels: { data: tagCarousels(view, params.id) },
        online_coupons: couponsOfPage(view, params.id),
      },
    };
  },
  getCategoryBrandsFilters: ({ params, queries, view, world }) =>
    filtersOf(view, packagesOfPage(world, params.id), queries, { hasPlaces: true }),
  // The url is the slug of the page that the tag belongs to, while the name is the tag's own.
  getCategoryTagBrands: ({ params, queries, view, world }) => {
    const { name, pageId } = requireTag(world, params.id);
    const { data, next_page } = brandGroups(view, packagesOfTag(world, params.id), queries);
    return { data, meta: { next_page, name: view.text(name), url: requirePage(world, pageId).slug } };
  },
  getCategoryTagBrandsFilters: ({ params, queries, view, world }) =>
    filtersOf(view, packagesOfTag(world, params.id), queries, { hasPlaces: true }),

  // The list holds one brand's packages, but the name in meta is that of the category page.
  getCategoryBrandsBrandPackages: ({ params, queries, view, world }) => {
    const packages = ofBrand(world, packagesOfPage(world, params.id), params.brand_id, queries.q);
    return packageListPage(view, packages, queries, view.text(requirePage(world, params.id).name));
  },
  // Has to select packages exactly as the list handler above does, or the filters would describe
  // other packages than those shown.
  getCategoryBrandsBrandPackagesFilters: ({ params, queries, view, world }) => {
    const packages = ofBrand(world, packagesOfPage(world, params.id), params.brand_id, queries.q);
    return filtersOf(view, packages, queries, { hasPlaces: true });
  },
  // Works like the list of a page, but starts from a single tag and takes its name.
  getCategoryTagBrandsBrandPackages: ({ params, queries, view, world }) => {
    const packages = ofBrand(world, packagesOfTag(world, params.id), params.brand_id, queries.q);
    return packageListPage(view, packages, queries, view.text(requireTag(world, params.id).name));
  },
  // The other filter handlers here pass true for hasPlaces; this one passes false.
  getCategoryTagBrandsBrandPackagesFilters: ({ params, queries, view, world }) => {
    const packages = ofBrand(world, packagesOfTag(world, params.id), params.brand_id, queries.q);
    return filtersOf(view, packages, queries, { hasPlaces: false });
  },

  getCategoryBrandsTags: ({ params, view, world }) => ({
    data: tagsOfPage(world, params.id).map(({ id, name, color }) => ({
      id: String(id),
      type: 'category_tags',
      attributes: { name: view.text(name), background_color: color, image: view.picture(`tag/${id}`) },
    })),
  }),
  // Lists only brands with a package on this page, so a brand disappears from the selection when
  // its last package there does.
  getCategoryBrandsSelectedBrands: ({ params, view, world }) => ({
    data: brandsOfPage(world, params.id).map(({ id, name }) => ({
      id: String(id),
      type: 'brand',
      attributes: { name: view.text(name), image: view.picture(`logo/${id}`), redirect: { type: 'Brand', id } },
    })),
  }),
  // The banners are looked up by id without requirePage, so a page that has none, or an unknown
  // id, gives an empty list and no error.
  getCategoryBrandsBanners: ({ params, queries, view }) => {
    const banners = categoryBanners[params.id];
    // A banner_type other than 'product_feed', or none at all, gives the carousel.
    const wanted = queries.banner_type === 'product_feed' ? banners?.product_feed : banners?.carousel;
    return { data: (wanted ?? []).map((banner) => bannerCard(view, banner, 'banner')) };
  },
};
