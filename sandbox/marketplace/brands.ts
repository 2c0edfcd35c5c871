/*
 * Answers the endpoints about one brand: its page, package filters, reviews, description, banners
 * and branches. Every handler first looks up the brand, so an unknown id ends in a 404 before
 * anything else is collected. The packages and branches come from two shared selections, whose
 * order decides what the handlers show when they cut a list short or take its first entry.
 */
import { darker } from '../pictures/colors';
import { sortByDistance } from '../world/catalogue/lookup';
import { brandRatingOf } from '../world/catalogue/ratings';
import type { Brand } from '../world/catalogue/types';
import type { World } from '../world/world';
import { requireById } from './ApiError';
import { openCoupons } from './bestCouponDiscount';
import { branchCard, optionsOf } from './cards/branchCard';
import { couponCard } from './cards/couponCard';
import { filteredCards } from './cards/packageListPage';
import { reviewPage } from './cards/reviewCard';
import type { Handlers } from './handlers';
import { filtersOf } from './listing';
import { nullIfEmpty, pageOf } from './paging';
import type { View } from './view';

const requireBrand = ({ catalogue }: World, id: number) => requireById(catalogue.brands, id, 'Brand');

/**
 * Keeps the catalogue's order. The description and the banners take the first three from it, so
 * reordering the catalogue changes what they show.
 */
const packagesOf = ({ catalogue }: World, { id }: Brand) => catalogue.packages.filter(({ brandId }) => brandId === id);

/**
 * Nearest first: `getBrand` takes the first entry as the nearest branch, and `getBrandBranches`
 * cuts its pages from this order.
 */
const branchesOfBrand = ({ world, distanceTo }: View, { id }: Brand) =>
  sortByDistance(
    world.catalogue.branches.filter(({ brandId }) => brandId === id),
    distanceTo,
  );

/**
 * Brands and articles have no direct link. The way goes from the brand's packages to their tags,
 * from the tags to their category pages, and from there to the articles of those pages.
 */
const articlesAbout = (view: View, brand: Brand) => {
  const { articles, categoryTags } = view.world.catalogue;
  const tagIds = packagesOf(view.world, brand).map(({ tagId }) => tagId);
  // Several tags can share a page: tags 7 and 9 on page 2 give page 2 once. A brand without
  // packages has no tags and so no articles.
  const pageIds = new Set(categoryTags.filter(({ id }) => tagIds.includes(id)).map(({ pageId }) => pageId));
  return articles
    .filter(({ pageId }) => pageIds.has(pageId))
    .slice(0, 5)
    .map(({ id, slug, title }) => ({
      id,
      title: view.text(title),
      image: view.picture(`article/${id}`),
      url: `${view.origin}/blog/${slug}`,
    }));
};

/**
 * These numbers are part of the picture names: brand 12 gets "room/12-1" to "room/12-4".
 */
const PHOTOS = [1, 2, 3, 4];

export const brandHandlers: Handlers = {
  getBrand: ({ params, queries, view, world }) => {
    const brand = requireBrand(world, params.id);
    const branches = branchesOfBrand(view, brand);
    // Undefined for a brand without branches. The nearest address, the distance and the offline
    // coupons are then null, while the count is 0.
    const [nearest] = branches;
    const { reviews, rating, quote } = brandRatingOf(world, brand.id);
    // The empty queries keep the request's own from acting on these reviews, as they are meant for
    // the packages on this page. `getBrandReviews` does pass them on.
    const mostUseful = reviewPage(view, { reviews, rating }, {}).data;
    // `reviews_count` counts all reviews of the brand, not just those in the list beside it. The
    // partner colors are either all set or all null, with the button in a darker shade of the
    // brand's color.
    return {
      data: {
        id: String(brand.id),
        type: 'brand',
        attributes: {
          name: view.text(brand.name),
          description: view.text(brand.about),
          logo: view.picture(`logo/${brand.id}`),
          full_url: `${view.origin}/clinics/${brand.slug}`,
          media: { brand: PHOTOS.map((number) => ({ image: view.picture(`room/${brand.id}-${number}`) })) },
          articles: articlesAbout(view, brand),
          branches: {
            count: branches.length,
            nearest_address: nearest?.address ? view.text(nearest.address) : null,
            distance: nearest ? view.knownDistanceTo(nearest) : null,
          },
          brand_options: optionsOf(view, brand.optionIds),
          online_coupons: nullIfEmpty(openCoupons(world, brand.id, false).map(couponCard)),
          offline_coupons: branches.length > 0 ? nullIfEmpty(openCoupons(world, brand.id, true).map(couponCard)) : null,
          packages: filteredCards(view, packagesOf(world, brand), queries),
          preferred_partner: brand.isPartner,
          preferred_partner_colors: {
            background_color: brand.isPartner ? brand.color : null,
            button_background_color: brand.isPartner ? darker(brand.color, 0.25) : null,
            text_color: brand.isPartner ? '#FFFFFF' : null,
          },
          review_rate: { rate: rating, top_review: quote && view.text(quote) },
          reviews: { reviews_count: reviews.length, total_rate: rating, reviews: mostUseful },
          top_seller: brand.topSeller,
        },
      },
    };
  },
  // The filters are worked out from all packages of the brand, the same set that `getBrand` starts
  // from.
  getBrandPackagesFilters: ({ params, queries, view, world }) =>
    filtersOf(view, packagesOf(world, requireBrand(world, params.id)), queries, { hasPlaces: false }),
  getBrandReviews: ({ params, queries, view, world }) =>
    reviewPage(view, brandRatingOf(world, requireBrand(world, params.id).id), queries),
  // The text consists of tagged parts in reading order: the name as a heading, the brand's
  // description, then a paragraph for each of the first three packages. A brand with one package
  // gets three parts, and one without packages two.
  getBrandInfo: ({ params, view, world }) => {
    const brand = requireBrand(world, params.id);
    return {
      data: {
        id: String(brand.id),
        type: 'brand_info',
        attributes: {
          description: [
            { tag: 'h2', content: view.text(brand.name) },
            { tag: 'p', content: view.text(brand.about) },
            ...packagesOf(world, brand)
              .slice(0, 3)
              .map(({ name, about }) => ({ tag: 'p', content: `${view.text(name)}: ${view.text(about)}` })),
          ],
        },
      },
    };
  },
  getBrandBanners: ({ params, view, world }) => {
    const brand = requireBrand(world, params.id);
    // Being a top seller or part of a campaign is enough, and neither goes before the other. A
    // brand with no such package gets an empty list.
    const best = packagesOf(world, brand)
      .filter(({ topSeller, campaign }) => topSeller !== null || campaign !== null)
      .slice(0, 3);
    return {
      data: best.map(({ id }) => ({
        id: String(id),
        type: 'banners' as const,
        attributes: { image: view.picture(`offer/${id}`), redirect: { type: 'Package', id } },
      })),
    };
  },
  getBrandBranches: ({ params, queries, view, world }) => {
    const branches = branchesOfBrand(view, requireBrand(world, params.id));
    // Pages of three: 7 branches come as 3, 3 and 1, while `total_count` stays 7 on each page.
    const { items, next_page } = pageOf(branches, queries.page, 3);
    return { data: items.map((branch) => branchCard(view, branch)), meta: { next_page, total_count: branches.length } };
  },
};
