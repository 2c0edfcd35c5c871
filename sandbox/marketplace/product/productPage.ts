import type { ProductAnswer } from '@/api/packages/schemas';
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

type Page = WithNulls<ProductAnswer['data']['attributes']>;

const priceOf = (view: View, sold: Package): Page['price'] => {
  const { price_with_rebate, cash_current_percentage_rebate } = pricesOf(sold);
  return {
    price: sold.price,
    price_with_rebate,
    current_percentage_rebate: percentOff(sold.price, sold.priceWithRebate),
    ...(sold.cashPriceWithRebate !== undefined && {
      cash_price_with_rebate: sold.cashPriceWithRebate,
      cash_current_percentage_rebate,
    }),
    ...(sold.depositFee !== undefined && { deposit_fee: sold.depositFee }),
    surgery_start_price: sold.surgeryPrices?.[0] ?? null,
    surgery_end_price: sold.surgeryPrices?.[1] ?? null,
    price_starting_from: sold.isStartingPrice,
    unit: sold.unit && view.text(sold.unit),
  };
};

const offersOf = (view: View, sold: Package): Pick<Page, 'discount_campaigns' | 'freebie' | 'labels'> => {
  const { campaign, freebie } = sold;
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
      icon: view.picture(`gift/${sold.id}`),
      end_at: end ?? null,
    },
    labels: nullIfEmpty(sold.labels.map((label, index) => ({ id: index + 1, text: view.text(label) }))),
  };
};

const galleryOf = (view: View, sold: Package, reviews: Review[]): Page['media'] => {
  const picture = packagePicture(view, sold);
  const videos = videoIdsOf(sold).map((id) => ({ video: `https://youtu.be/${id}` }));
  const photos = reviews.filter(({ hasPhoto }) => hasPhoto).map(({ id }) => ({ image: view.picture(`review/${id}`) }));
  const shots = videos.length > 0 ? [2, 3, 4] : [2];
  const opinions = videos.length > 0 ? videos : photos;
  return {
    package: picture
      ? [{ image: picture }, ...shots.map((number) => ({ image: view.picture(`shot/${sold.id}-${number}`) }))]
      : null,
    brand: [1, 2, 3].map((number) => ({ image: view.picture(`room/${sold.brandId}-${number}`) })),
    review: opinions.length > 0 ? opinions : null,
  };
};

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

const stepsOf = (view: View, sold: Package) =>
  sold.steps.map(({ kind, label, description, price }, index) => ({
    id: `${sold.id}-${index + 1}`,
    type: 'service_step',
    attributes: {
      position: index + 1,
      label: view.text(label),
      description: description && view.text(description),
      price,
      step_type: kind,
    },
  }));

const articlesFor = (view: View, sold: Package) => {
  const { pageId } = tagOf(view.world, sold);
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

const opinionsOn = (view: View, sold: Package) => {
  const { reviews, rating, quote } = ratingOf(view.world, sold);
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
export const productPage = (view: View, sold: Package): Page => {
  const { world } = view;
  const brand = brandOf(world, sold);
  const branches = sortByDistance(branchesOf(world, sold), view.distanceTo).map((branch) => place(view, branch));
  const [nearest] = branches;
  const opinions = opinionsOn(view, sold);
  const questions = questionsAbout(world, sold);
  const articles = articlesFor(view, sold);
  const plans = installmentPlans(sold.priceWithRebate ?? sold.price);
  const others = world.catalogue.packages.filter(({ id }) => id !== sold.id);
  const cards = (packages: Package[]) => ({ data: packages.slice(0, 8).map((other) => compactCard(view, other)) });

  return {
    title: view.text(sold.name),
    visual_type: sold.visualType,
    category: categoryName(view, sold),
    full_url: `${view.origin}/packages/${sold.id}`,
    top_seller_label: sold.topSeller,
    media: galleryOf(view, sold, opinions.reviews),

    brand_id: brand.id,
    brand_name: view.text(brand.name),
    brand_image: view.picture(`logo/${brand.id}`),
    brand_rating: brandRatingOf(world, brand.id).rating || null,

    price: priceOf(view, sold),
    ...offersOf(view, sold),
    lowest_installment_value: plans.length > 0 ? Math.min(...plans.map(({ price }) => price)) : null,
    most_profitable_coupon: { discount: bestCouponDiscount(world, sold) || null, coupon_applied: false },
    custom_coupon_label: sold.couponLabel && view.text(sold.couponLabel),
    call_to_actions: callToActions(view, sold),
    diy_package: sold.addonGroups.length > 0,

    details: detailsOf(view, sold),
    package_previews: previewsOf(view, sold),
    service_flow: nullIfEmpty(stepsOf(view, sold)),
    locations_quantity: branches.length,
    location: nearest && { data: nearest },
    brand_locations: { data: branches },

    ...opinions.attributes,
    faq_quantity: questions.length,
    frequently_asked_questions: { data: questions.slice(0, 3).map((question) => questionCard(view, question)) },
    related_content_quantity: articles.length,
    related_contents: { data: articles },
    similar_packages: cards(others.filter(({ tagId, brandId }) => tagId === sold.tagId && brandId !== brand.id)),
    similar_brand_packages: cards(others.filter(({ brandId }) => brandId === brand.id)),
  };
};
