/*
 * Builds the whole product page of one package from the catalogue, the ratings, the questions and
 * the user's view. productPage collects the shared data first, then fills the page with the help
 * of the smaller functions, one for each section. Reviews are fetched once and serve both the
 * opinions and the gallery. The sections only read the world. Empty sections are null or an empty
 * list, depending on the field.
 */
import type { RawProductResponse } from '@/api/packages/schemas';
import type { WithNulls } from '../../http/WithNulls';
import { installmentPlans } from '../../rules/installments';
import { percentOff } from '../../rules/prices';
import { bangkokDateTime } from '../../world/bangkok';
import { branchesOf, brandOf, sortByDistance, tagOf } from '../../world/catalogue/lookup';
import { brandRatingOf, ratingOf } from '../../world/catalogue/ratings';
import type { Branch, Package, Review } from '../../world/catalogue/types';
import { videoIdsOf } from '../../world/catalogue/videos';
import { bestCouponDiscount } from '../bestCouponDiscount';
import { branchName } from '../cards/branchCard';
import { categoryName, compactCard, packagePicture, pricesOf } from '../cards/packageCards';
import { reviewPage } from '../cards/reviewCard';
import { nullIfEmpty } from '../paging';
import type { View } from '../view';
import { callToActions } from './callToActions';
import { detailsOf, GIFT_TERMS, previewsOf } from './productTexts';
import { questionCard, questionsAbout } from './questions';

/**
 * The app's own response type checks the page, so a field with a wrong name or type fails at
 * compile time.
 */
type Page = WithNulls<RawProductResponse['data']['attributes']>;

/**
 * Cash prices and the deposit are left out entirely when the package has none, while missing
 * surgery prices are sent as null. The two surgery prices are a pair: the start first, then the
 * end.
 */
const priceOf = (view: View, pkg: Package): Page['price'] => {
  const { price_with_rebate, cash_current_percentage_rebate } = pricesOf(pkg);
  return {
    price: pkg.price,
    price_with_rebate,
    current_percentage_rebate: percentOff(pkg.price, pkg.priceWithRebate),
    ...(pkg.cashPriceWithRebate !== undefined && {
      cash_price_with_rebate: pkg.cashPriceWithRebate,
      cash_current_percentage_rebate,
    }),
    ...(pkg.depositFee !== undefined && { deposit_fee: pkg.depositFee }),
    surgery_start_price: pkg.surgeryPrices?.[0] ?? null,
    surgery_end_price: pkg.surgeryPrices?.[1] ?? null,
    price_starting_from: pkg.isStartingPrice,
    unit: pkg.unit && view.text(pkg.unit),
  };
};

/**
 * The gift has no end date of its own: it takes that of the campaign, and null if there is no
 * campaign. Label ids are just positions from 1, so they change when the labels are reordered.
 */
const offersOf = (view: View, pkg: Package): Pick<Page, 'discount_campaigns' | 'freebie' | 'labels'> => {
  const { campaign, freebie } = pkg;
  const end = campaign?.endsAt && bangkokDateTime(campaign.endsAt);
  return {
    discount_campaigns: campaign
      ? [
          {
            id: campaign.id,
            name: view.text(campaign.name),
            description: null,
            flash_deal: end !== undefined,
            ...(end && { end_date: end }),
          },
        ]
      : [],
    freebie: freebie && {
      name: view.text(freebie),
      description: `<p>${view.text(GIFT_TERMS)}</p>`,
      icon: view.picture(`gift/${pkg.id}`),
      end_at: end ?? null,
    },
    labels: nullIfEmpty(pkg.labels.map((label, index) => ({ id: index + 1, text: view.text(label) }))),
  };
};

/**
 * Package 12 without videos shows its main picture and shot 12-2; with videos it also gets shots
 * 12-3 and 12-4. Without a main picture the whole package part is null.
 */
const galleryOf = (view: View, pkg: Package, reviews: Review[]): Page['media'] => {
  const picture = packagePicture(view, pkg);
  const videos = videoIdsOf(pkg).map((id) => ({ video: `https://youtu.be/${id}` }));
  const photos = reviews.filter(({ hasPhoto }) => hasPhoto).map(({ id }) => ({ image: view.picture(`review/${id}`) }));
  const shots = videos.length > 0 ? [2, 3, 4] : [2];
  // Videos replace the review photos and are never mixed with them. Photos appear only if there is
  // no video, and with neither the part is null.
  const opinions = videos.length > 0 ? videos : photos;
  return {
    package: picture
      ? [{ image: picture }, ...shots.map((number) => ({ image: view.picture(`shot/${pkg.id}-${number}`) }))]
      : null,
    brand: [1, 2, 3].map((number) => ({ image: view.picture(`room/${pkg.brandId}-${number}`) })),
    review: opinions.length > 0 ? opinions : null,
  };
};

/**
 * The same record serves as the nearest location and as an entry of the full list.
 */
const place = (view: View, branch: Branch) => ({
  id: String(branch.id),
  type: 'location',
  attributes: {
    name: branchName(view, branch),
    address: branch.address && view.text(branch.address),
    distance: view.knownDistanceTo(branch),
    location_photo: view.picture(`branch/${branch.id}`),
  },
});

/**
 * The step id joins package and position, such as 12-2 for the second step of package 12. It is
 * stable only as long as the steps keep their order.
 */
const stepsOf = (view: View, pkg: Package) =>
  pkg.steps.map(({ kind, label, description, price }, index) => ({
    id: `${pkg.id}-${index + 1}`,
    type: 'service_step',
    attributes: {
      position: index + 1,
      label: view.text(label),
      description: description && view.text(description),
      price,
      step_type: kind,
    },
  }));

/**
 * Articles are tied to a page of the catalogue and not to a package: all packages whose tag has
 * the same pageId show the same ones.
 */
const articlesFor = (view: View, pkg: Package) => {
  const { pageId } = tagOf(view.world, pkg);
  return view.world.catalogue.articles
    .filter((article) => article.pageId === pageId)
    .map(({ id, slug, title }) => ({
      id: String(id),
      type: 'article',
      attributes: {
        title: view.text(title),
        url: `${view.origin}/blog/${slug}`,
        cover_image: view.picture(`article/${id}`),
      },
    }));
};

/**
 * Returns the plain reviews next to the finished attributes, because the gallery needs to know
 * which of them have a photo. Without reviews the average is null, though rating is still sent as
 * ratingOf gives it.
 */
const opinionsOn = (view: View, pkg: Package) => {
  const { reviews, rating, quote } = ratingOf(view.world, pkg);
  return {
    reviews,
    attributes: {
      rating,
      short_review: quote && view.text(quote),
      reviews_avg_rate: reviews.length > 0 ? rating : null,
      reviews_quantity: reviews.length,
      package_reviews: {
        data: reviewPage(view, { reviews, rating }, {}).data.map(({ id, type, attributes }) => ({
          id: String(id),
          type,
          attributes: { ...attributes, user: attributes.user ?? null },
        })),
      },
    },
  };
};

/** Everything on the page of one package. */
export const productPage = (view: View, pkg: Package): Page => {
  const { world } = view;
  const brand = brandOf(world, pkg);
  // Sorting comes before the conversion, since distanceTo works on the branches and not on the
  // finished records.
  const branches = sortByDistance(branchesOf(world, pkg), view.distanceTo).map((branch) => place(view, branch));
  // Undefined for a package without branches, and then location is undefined too.
  const [nearest] = branches;
  const opinions = opinionsOn(view, pkg);
  const questions = questionsAbout(world, pkg);
  const articles = articlesFor(view, pkg);
  // Installments are worked out from the price with rebate if there is one, as in
  // getProductInstallments.
  const plans = installmentPlans(pkg.priceWithRebate ?? pkg.price);
  // The package itself is removed once here, so neither list of similar packages can show it.
  const others = world.catalogue.packages.filter(({ id }) => id !== pkg.id);
  // Cuts to 8 after the caller has filtered, so each list is as full as the catalogue allows.
  const cards = (packages: Package[]) => ({ data: packages.slice(0, 8).map((other) => compactCard(view, other)) });

  // Some values need care when empty. Math.min of no plans would be Infinity, so that case gives
  // null, and a rating or coupon discount of 0 also becomes null. The quantities count all
  // questions and articles, although only the first 3 questions are included. A package with the
  // same tag and the same brand appears only among the brand's packages, so the two lists never
  // overlap.
  return {
    title: view.text(pkg.name),
    visual_type: pkg.visualType,
    category: categoryName(view, pkg),
    full_url: `${view.origin}/packages/${pkg.id}`,
    top_seller_label: pkg.topSeller,
    media: galleryOf(view, pkg, opinions.reviews),

    brand_id: brand.id,
    brand_name: view.text(brand.name),
    brand_image: view.picture(`logo/${brand.id}`),
    brand_rating: brandRatingOf(world, brand.id).rating || null,

    price: priceOf(view, pkg),
    ...offersOf(view, pkg),
    lowest_installment_value: plans.length > 0 ? Math.min(...plans.map(({ price }) => price)) : null,
    most_profitable_coupon: { discount: bestCouponDiscount(world, pkg) || null, coupon_applied: false },
    custom_coupon_label: pkg.couponLabel && view.text(pkg.couponLabel),
    call_to_actions: callToActions(view, pkg),
    diy_package: pkg.addonGroups.length > 0,

    details: detailsOf(view, pkg),
    package_previews: previewsOf(view, pkg),
    service_flow: nullIfEmpty(stepsOf(view, pkg)),
    locations_quantity: branches.length,
    location: nearest && { data: nearest },
    brand_locations: { data: branches },

    ...opinions.attributes,
    faq_quantity: questions.length,
    frequently_asked_questions: { data: questions.slice(0, 3).map((question) => questionCard(view, question)) },
    related_content_quantity: articles.length,
    related_contents: { data: articles },
    similar_packages: cards(others.filter(({ tagId, brandId }) => tagId === pkg.tagId && brandId !== brand.id)),
    similar_brand_packages: cards(others.filter(({ brandId }) => brandId === brand.id)),
  };
};
