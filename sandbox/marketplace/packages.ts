import type { ProductCallToActionsSchema, ProductResponse } from '@/api/packages/schemas';
import { INSTALLMENTS_FROM, installmentPlans, leftToInstallments } from '../rules/installments';
import { lowestPrice, percentOff } from '../rules/prices';
import { branchesOf, brandOf, sortByDistance, tagOf } from '../world/catalogue/lookup';
import { brandRatingOf, ratingOf } from '../world/catalogue/ratings';
import type { Package, Question } from '../world/catalogue/types';
import { text } from '../world/LocalText';
import type { World } from '../world/world';
import { ApiError, found } from './ApiError';
import type { Answers } from './answers';
import { bestCoupon } from './bestCoupon';
import { branchCard, branchName } from './cards/branchCard';
import { categoryName, compactCard, packageCard, packagePicture, pricesOf } from './cards/packageCards';
import { reviewPage } from './cards/reviewCard';
import { pageOf } from './paging';
import type { View } from './view';

export const packageBy = ({ catalogue }: World, id: number) =>
  found(
    catalogue.packages.find((sold) => sold.id === id),
    'Package',
  );

const branchesFor = (view: View, sold: Package) => sortByDistance(branchesOf(view.world, sold), view.distanceTo);

const LABELS = {
  qr: text('Pay by QR code', 'จ่ายด้วย QR', 'Bayar dengan QR'),
  agent: text('Ask for the cash price', 'สอบถามราคาเงินสด', 'Tanya harga tunai'),
  surgery: text('Talk to a nurse', 'ปรึกษาพยาบาล', 'Bicara dengan perawat'),
};

const callToActions = (view: View, { buying, visualType }: Package): ProductCallToActionsSchema => {
  const addToCart = { add_to_cart: true, chat: null, label: null, action_type: 'add_to_cart' };
  if (buying === 'cart') return { primary: addToCart, secondary: { chat: null, label: null, action_type: null } };
  if (buying === 'qr') {
    return {
      primary: addToCart,
      secondary: { chat: null, label: view.text(LABELS.qr), action_type: 'qr_prompt_pay' },
    };
  }
  const isSurgery = visualType === 'QX care';
  const talk = {
    chat: isSurgery ? 'vuduza_chat' : 'tavoro_chat',
    label: view.text(isSurgery ? LABELS.surgery : LABELS.agent),
    action_type: 'tavoro_chat',
  };
  return { primary: buying === 'agent' ? { add_to_cart: false, ...talk } : addToCart, secondary: talk };
};

const TITLES = {
  includes: text('What is included', 'แพ็กเกจนี้รวม', 'Yang termasuk'),
  about: text('About the treatment', 'เกี่ยวกับบริการ', 'Tentang perawatan'),
  booking: text('How to use it', 'วิธีใช้บริการ', 'Cara menggunakan'),
};

const BOOKING = text(
  '<ol><li>Pay in the app.</li><li>Choose a day. The branch confirms it.</li><li>Show your order at the desk.</li></ol>',
  '<ol><li>ชำระเงินในแอป</li><li>เลือกวันนัด สาขาจะยืนยันกลับ</li><li>แสดงคำสั่งซื้อที่เคาน์เตอร์</li></ol>',
  '<ol><li>Bayar di aplikasi.</li><li>Pilih hari. Cabang mengonfirmasi.</li><li>Tunjukkan pesanan di meja depan.</li></ol>',
);

/** The texts are those of the shop's site, with a picture that the site itself marks as not for the app. */
export const detailsOf = (view: View, sold: Package) => [
  {
    title: view.text(TITLES.includes),
    description: `<ul>${sold.includes.map((item) => `<li>${view.text(item)}</li>`).join('')}</ul>`,
  },
  {
    title: view.text(TITLES.about),
    description: `<p><img class="desktop-element-things" src="${view.picture(`offer/${sold.id}`)}"></p><p>${view.text(sold.about)}</p>`,
  },
  { title: view.text(TITLES.booking), description: view.text(BOOKING) },
];

const previewsOf = (view: View, sold: Package) =>
  [sold.about, ...sold.includes].map((line, index) => ({ id: sold.id * 10 + index, description: view.text(line) }));

const questionCard = (view: View, { id, text: question, answer, user, createdAt }: Question) => ({
  id: String(id),
  type: 'frequently_asked_question',
  attributes: {
    text: view.text(question),
    created_at: view.date(createdAt),
    user,
    answer: { text: view.text(answer), created_at: view.date(createdAt) },
  },
});

const questionsAbout = ({ catalogue }: World, { id }: Package) =>
  catalogue.questions
    .filter(({ packageId }) => packageId === id)
    .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime());

const articlesAbout = ({ catalogue }: World, pageId: number) =>
  catalogue.articles.filter((article) => article.pageId === pageId);

const productPage = (view: View, sold: Package): ProductResponse['data']['attributes'] => {
  const { world } = view;
  const brand = brandOf(world, sold);
  const branches = branchesFor(view, sold);
  const [nearest] = branches;
  const { reviews, rating, quote } = ratingOf(world, sold);
  const questions = questionsAbout(world, sold);
  const articles = articlesAbout(world, tagOf(world, sold).pageId);
  const others = world.catalogue.packages.filter(({ id }) => id !== sold.id);
  const { campaign, freebie } = sold;
  const prices = pricesOf(sold);
  const plans = installmentPlans(sold.priceWithRebate ?? sold.price);
  const picture = packagePicture(view, sold);
  const photos = reviews.filter(({ hasPhoto }) => hasPhoto).map(({ id }) => ({ image: view.picture(`review/${id}`) }));

  return {
    title: view.text(sold.name),
    visual_type: sold.visualType,
    category: categoryName(view, sold),
    full_url: `${view.origin}/packages/${sold.id}`,
    brand_id: brand.id,
    brand_name: view.text(brand.name),
    brand_image: view.picture(`logo/${brand.id}`),
    brand_rating: brandRatingOf(world, brand.id).rating || null,
    top_seller_label: sold.topSeller,
    price: {
      price: sold.price,
      price_with_rebate: prices.price_with_rebate,
      current_percentage_rebate: percentOff(sold.price, sold.priceWithRebate),
      ...(sold.cashPriceWithRebate !== undefined && {
        cash_price_with_rebate: sold.cashPriceWithRebate,
        cash_current_percentage_rebate: prices.cash_current_percentage_rebate,
      }),
      ...(sold.depositFee !== undefined && { deposit_fee: sold.depositFee }),
      surgery_start_price: sold.surgeryPrices?.[0] ?? null,
      surgery_end_price: sold.surgeryPrices?.[1] ?? null,
      price_starting_from: sold.isStartingPrice,
      unit: sold.unit && view.text(sold.unit),
    },
    lowest_installment_value: plans.length > 0 ? Math.min(...plans.map(({ price }) => price)) : null,
    most_profitable_coupon: { discount: bestCoupon(world, sold) || null, coupon_applied: false },
    custom_coupon_label: sold.couponLabel && view.text(sold.couponLabel),
    call_to_actions: callToActions(view, sold),
    diy_package: sold.addonGroups.length > 0,
    discount_campaigns: campaign
      ? [
          {
            id: campaign.id,
            name: view.text(campaign.name),
            description: null,
            flash_deal: campaign.endsAt !== null,
            ...(campaign.endsAt && { end_date: campaign.endsAt.toISOString() }),
          },
        ]
      : [],
    freebie: freebie && {
      name: view.text(freebie),
      description: `<p>${view.text(GIFT)}</p>`,
      icon: view.picture(`gift/${sold.id}`),
      end_at: campaign?.endsAt?.toISOString() ?? null,
    },
    labels: sold.labels.map((label, index) => ({ id: index + 1, text: view.text(label) })),
    media: {
      package: picture ? [{ image: picture }, { image: view.picture(`offer/${sold.id}`) }] : null,
      brand: [1, 2, 3].map((number) => ({ image: view.picture(`room/${brand.id}-${number}`) })),
      review: photos.length > 0 ? photos : null,
    },
    details: detailsOf(view, sold),
    package_previews: previewsOf(view, sold).slice(0, 3),
    service_flow: sold.steps.map(({ kind, label, description, price }, index) => ({
      id: `${sold.id}-${index + 1}`,
      type: 'service_step',
      attributes: {
        position: index + 1,
        label: view.text(label),
        description: description && view.text(description),
        price,
        step_type: kind,
      },
    })),

    locations_quantity: branches.length,
    location: nearest && {
      data: {
        id: String(nearest.id),
        type: 'location',
        attributes: {
          name: branchName(view, nearest),
          address: nearest.address && view.text(nearest.address),
          distance: view.distanceTo(nearest),
        },
      },
    },
    brand_locations: {
      data: branches.map((branch) => ({
        id: String(branch.id),
        type: 'location',
        attributes: {
          name: branchName(view, branch),
          address: branch.address && view.text(branch.address),
          distance: view.distanceTo(branch),
          location_photo: view.picture(`branch/${branch.id}`),
        },
      })),
    },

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
    faq_quantity: questions.length,
    frequently_asked_questions: { data: questions.slice(0, 3).map((question) => questionCard(view, question)) },
    related_content_quantity: articles.length,
    related_contents: {
      data: articles.map(({ id, slug, title }) => ({
        id: String(id),
        type: 'article',
        attributes: {
          title: view.text(title),
          url: `${view.origin}/blog/${slug}`,
          cover_image: view.picture(`article/${id}`),
        },
      })),
    },
    similar_packages: {
      data: others
        .filter(({ tagId, brandId }) => tagId === sold.tagId && brandId !== sold.brandId)
        .slice(0, 8)
        .map((other) => compactCard(view, other)),
    },
    similar_brand_packages: {
      data: others
        .filter(({ brandId }) => brandId === sold.brandId)
        .slice(0, 8)
        .map((other) => compactCard(view, other)),
    },
  };
};

const GIFT = text(
  'Given at the branch on the day of your visit, while there are any left.',
  'รับที่สาขาในวันที่ใช้บริการ ของมีจำนวนจำกัด',
  'Diberikan di cabang pada hari kunjungan, selama persediaan ada.',
);

/** What goes well with a package at a branch: other packages that are done there, the cheapest first. */
const relatedPackages = ({ catalogue }: World, sold: Package, branchId: number) =>
  catalogue.packages
    .filter(
      ({ id, branchIds, isVisible, buying }) =>
        id !== sold.id && branchIds.includes(branchId) && isVisible && buying !== 'agent',
    )
    .sort((a, b) => lowestPrice(a) - lowestPrice(b));

/** Questions with an address in them are refused, as the real shop does. */
const isAdvertising = (question: string) => /https?:|www\./i.test(question);

export const packageAnswers: Answers = {
  getProduct: ({ params, view, world }) => {
    const sold = packageBy(world, params.id);
    return { data: { id: String(sold.id), type: 'package', attributes: productPage(view, sold) } };
  },
  getProductPreviews: ({ params, view, world }) => ({
    data: previewsOf(view, packageBy(world, params.id)).map(({ id, description }) => ({
      id,
      type: 'package_preview',
      attributes: { description },
    })),
  }),
  getProductReviews: ({ params, queries, view, world }) =>
    reviewPage(view, ratingOf(world, packageBy(world, params.id)), queries),
  getProductFrequentlyAskedQuestions: ({ params, queries, view, world }) => {
    const { items, next_page } = pageOf(questionsAbout(world, packageBy(world, params.id)), queries.page, 4);
    return { data: items.map((question) => questionCard(view, question)), meta: { next_page } };
  },
  askQuestion: ({ params, queries, world, now, user }) => {
    const { id: packageId } = packageBy(world, params.id);
    const question = queries.text.trim();
    if (!question) throw new ApiError(422, 'Please write your question first.');
    if (isAdvertising(question)) throw new ApiError(422, 'Please ask without a link.');
    const { questions } = world.catalogue;
    questions.push({
      id: 1_000_000 + questions.length,
      packageId,
      text: text(question),
      answer: text(
        'Thank you for asking. The clinic tells you before your visit.',
        'ขอบคุณสำหรับคำถามค่ะ คลินิกจะแจ้งให้ทราบก่อนวันนัด',
        'Terima kasih. Klinik akan memberi tahu sebelum kunjungan.',
      ),
      user: user ? 'You' : null,
      createdAt: now,
    });
    return { status: 'ok', ref: null };
  },

  getProductBranches: ({ params, queries, view, world }) => {
    const sold = packageBy(world, params.id);
    const branches = branchesFor(view, sold);
    const { items, next_page } = pageOf(branches, queries.page, 3);
    return {
      data: items.map((branch) => branchCard(view, branch, sold)),
      meta: { next_page, total_count: branches.length },
    };
  },
  getProductCartBranches: ({ params, view, world }) => {
    const sold = packageBy(world, params.id);
    return { data: branchesFor(view, sold).map((branch) => branchCard(view, branch, sold)) };
  },

  getProductCartRelatedProducts: ({ params, queries, view, world }) => {
    const inCart = world.carts.find(({ slug }) => slug === queries.cart_url)?.lines.map(({ packageId }) => packageId);
    const related = relatedPackages(world, packageBy(world, params.id), queries.location_id);
    const others = related.filter(({ id }) => !inCart?.includes(id)).slice(0, 8);
    return { data: others.map((other) => packageCard(view, other)) };
  },

  getProductInstallments: ({ params, world }) => {
    const { price, priceWithRebate = price } = packageBy(world, params.id);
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

  getProductOptions: ({ params, view, world }) => {
    const sold = packageBy(world, params.id);
    return {
      data: sold.addonGroups.map(({ id, title, isRequired, selection, addons }, index) => ({
        id: String(id),
        type: 'package_addon_group',
        attributes: {
          title: view.text(title),
          required: isRequired,
          position: index + 1,
          selection_type: selection,
          options: addons.map((addon) => ({
            id: String(addon.id),
            type: 'package_addon',
            attributes: {
              name: view.text(addon.name),
              description_exists: addon.description !== null,
              price: addon.price ?? null,
              discounted_price: addon.discountedPrice ?? null,
              cash_discounted_price: addon.cashDiscountedPrice ?? null,
              promo_price: addon.promoPrice ?? null,
            },
          })),
        },
      })),
      meta: {
        package_price: sold.priceWithRebate ?? sold.price,
        cash_discounted_price: sold.buying === 'qr' ? sold.cashPriceWithRebate : null,
        addon_required: sold.needsAddon,
      },
    };
  },
  getProductOptionInfo: ({ params, view, world }) => {
    const addons = packageBy(world, params.package_id).addonGroups.flatMap((group) => group.addons);
    const addon = found(
      addons.find(({ id }) => id === params.id),
      'Add-on',
    );
    return {
      data: {
        id: String(addon.id),
        type: 'package_addon',
        attributes: { name: view.text(addon.name), description: addon.description ? view.text(addon.description) : '' },
      },
    };
  },
};
