/*
 * Describes the answers of the package endpoints and derives types from the schemas. Smaller
 * pieces such as price, actions, campaigns and questions come first and are then assembled into
 * `RawProductResponse`. `recordOf` wraps a set of fields as a record, and they are read from its
 * `attributes`. Optional fields may be absent but not null, and no defaults are set here:
 * `fetchProduct` fills the gaps of a package afterwards.
 */
import { z } from 'zod';
import { parseDateTime } from '@/base/time/parseDateTime';
import { BranchDataItemSchema, CompactBranchSchema } from '../branches/schemas';
import { CompactProductsDataSchema, Distance, ProductsDataSchema } from '../catalogue/schemas';
import { recordOf } from '../recordOf';

/**
 * Used both for the questions inside a package and for the paged list, so a change affects both. A
 * question without `answer` passes, but an answer that is present must have a `text`.
 */
export const FrequentlyAskedQuestionsSchema = z.array(
  recordOf(
    z.object({
      text: z.string(),
      created_at: z.string().optional(),
      /** Who asked. */
      user: z.string().optional(),
      answer: z.object({ text: z.string(), created_at: z.string().optional() }).optional(),
    }),
  ),
);
/**
 * Shares its name with the schema. TypeScript keeps types and values apart, so one import brings
 * both.
 */
export type FrequentlyAskedQuestionsSchema = z.infer<typeof FrequentlyAskedQuestionsSchema>;

/**
 * `next_page` drives the paging in `useProductFrequentlyAskedQuestions`. If page 1 answers with
 * `next_page: 2`, the next request sends `page: 2`; an answer without `meta` or without
 * `next_page` yields undefined, which ends the list. `data` may be absent too, so a page can
 * arrive without a list.
 */
export const FrequentlyAskedQuestionsResponse = z.object({
  data: FrequentlyAskedQuestionsSchema.optional(),
  meta: z.object({ next_page: z.number().optional() }).optional(),
});

/**
 * `status` is free text, not a fixed set, so passing this schema doesn't tell whether the question
 * was accepted.
 */
export const AskQuestionResponse = z.object({ status: z.string(), ref: z.string().optional() });

/**
 * Both 12 and "12" pass as `id`, but `===` tells them apart, so convert before comparing. The
 * optional mark covers the whole list: it may be absent or empty, while each line present needs
 * its `description`.
 */
const ProductPreviewsSchema = z
  .array(
    z.object({
      id: z.union([z.number(), z.string()]),
      type: z.string(),
      attributes: z.object({ description: z.string() }),
    }),
  )
  .optional();

/**
 * `{}` passes as well, because `ProductPreviewsSchema` is itself optional.
 */
export const ProductPreviewsResponse = z.object({ data: ProductPreviewsSchema });

/**
 * Each field is optional, so an empty object is a valid price and readers have to cope with a
 * missing amount. Zero passes and differs from absent, so test for undefined rather than
 * truthiness. The fields aren't checked against each other: a `price` of 1000 with a rebate of 20
 * percent and a `price_with_rebate` of 900 passes, as does a surgery start price above the end
 * price.
 */
export const ProductPriceSchema = z.object({
  price: z.number().optional(),
  unit: z.string().optional(),
  cash_price_with_rebate: z.number().optional(),
  /** Percent. */
  cash_current_percentage_rebate: z.number().optional(),
  price_with_rebate: z.number().optional(),
  /** Percent. */
  current_percentage_rebate: z.number().optional(),
  /** To pay now. */
  deposit_fee: z.number().optional(),
  surgery_start_price: z.number().optional(),
  surgery_end_price: z.number().optional(),
  /** `price` is the lowest of several. */
  price_starting_from: z.boolean().optional(),
});
/**
 * Under strict type checks even `price` reads as `number | undefined`.
 */
export type ProductPriceSchema = z.infer<typeof ProductPriceSchema>;

/**
 * Either action may be absent. `fetchProduct` then supplies `{ add_to_cart: false }` as the
 * primary one and `{}` as the secondary, so a package without a primary action can't be added to
 * the cart by default. A primary action that is present must state `add_to_cart` itself; one with
 * only a `label` fails.
 */
export const ProductCallToActionsSchema = z.object({
  primary: z
    .object({
      add_to_cart: z.boolean(),
      /** Opens a chat: "tavoro_chat" or "vuduza_chat". */
      chat: z.string().optional(),
      label: z.string().optional(),
      action_type: z.string().optional(),
    })
    .optional(),
  secondary: z
    .object({
      chat: z.string().optional(),
      label: z.string().optional(),
      /** "qr_prompt_pay" is payment by QR code. */
      action_type: z.string().optional(),
    })
    .optional(),
});
/**
 * `chat` and `action_type` are plain strings here, so the compiler won't catch a misspelt value in
 * a comparison.
 */
export type ProductCallToActionsSchema = z.infer<typeof ProductCallToActionsSchema>;

/**
 * `refine` uses `parseDateTime` only as a test: a falsy result fails the date, a truthy one lets
 * the original text through. An absent `end_date` skips the test, because `optional` wraps it.
 */
export const ProductCampaignSchema = z.object({
  id: z.number(),
  name: z.string(),
  description: z.string().optional(),
  flash_deal: z.boolean(),
  end_date: z.string().refine(parseDateTime, 'Invalid date format').optional(),
});
/**
 * `end_date` stays a string, so code that calculates with it has to parse it again.
 */
export type ProductCampaignSchema = z.infer<typeof ProductCampaignSchema>;

/**
 * Only `label` is required. `position` may be absent, so sorting by it needs a fallback.
 * `step_type` is a closed set: a third kind of step would fail the check until it is listed here.
 * A `price` of 0 is not the same as no price.
 */
export const ServiceStepSchema = recordOf(
  z.object({
    position: z.number().optional(),
    label: z.string(),
    description: z.string().optional(),
    /** A payment step without a price is paid at the branch. */
    price: z.number().optional(),
    step_type: z.enum(['appointment', 'payment']).optional(),
  }),
);
/**
 * The whole record, not the bare step: the label is at `attributes.label`.
 */
export type ServiceStepSchema = z.infer<typeof ServiceStepSchema>;

/**
 * Serves the brand and package pictures; `review` has a list of its own because it mixes images
 * with videos. `fetchProduct` replaces a missing `media` with `{}`, so these lists can still be
 * undefined after it.
 */
const Pictures = z.array(z.object({ image: z.string() })).optional();

/** The product page, as the service sends it. The app uses `ProductResponse`, which `fetchProduct` makes of it. */
export const RawProductResponse = z.object({
  data: recordOf(
    z.object({
      title: z.string().optional(),
      rating: z.number().optional(),
      /** "QX care" is a surgery, with a page style and prices of its own. */
      visual_type: z.string(),
      lowest_installment_value: z.number().optional(),
      most_profitable_coupon: z
        .object({ discount: z.number().optional(), coupon_applied: z.boolean().optional() })
        .optional(),
      custom_coupon_label: z.string().optional(),
      locations_quantity: z.number().optional(),
      reviews_avg_rate: z.number().optional(),
      reviews_quantity: z.number().optional(),
      related_content_quantity: z.number().optional(),
      faq_quantity: z.number().optional(),
      brand_name: z.string(),
      category: z.string().optional(),
      /** Shown with a countdown if it has an `end_at`. */
      freebie: z
        .object({
          name: z.string(),
          description: z.string().optional(),
          icon: z.url(),
          end_at: z.string().optional(),
        })
        .optional(),
      brand_id: z.number().optional(),
      brand_rating: z.number().optional(),
      top_seller_label: z.number().optional(),
      /** Put together from add-ons. */
      diy_package: z.boolean().optional(),
      price: ProductPriceSchema,
      /** The package's page on the shop site, to share. */
      full_url: z.string(),
      call_to_actions: ProductCallToActionsSchema,
      discount_campaigns: z.array(ProductCampaignSchema).optional(),
      related_contents: z
        .object({
          data: z.array(recordOf(z.object({ title: z.string(), url: z.string(), cover_image: z.string() }))).optional(),
        })
        .optional(),
      brand_image: z.string(),
      media: z
        .object({
          brand: Pictures,
          package: Pictures,
          review: z.array(z.union([z.object({ image: z.string() }), z.object({ video: z.string() })])).optional(),
        })
        .optional(),
      /** The nearest branch. */
      location: z
        .object({
          data: recordOf(
            z.object({ name: z.string(), address: z.string().optional(), distance: Distance.optional() }),
          ).optional(),
        })
        .optional(),
      brand_locations: z.object({ data: z.array(CompactBranchSchema).optional() }).optional(),
      details: z.array(z.object({ title: z.string(), description: z.string().optional() })).optional(),
      frequently_asked_questions: z.object({ data: FrequentlyAskedQuestionsSchema.optional() }).optional(),
      package_reviews: z
        .object({
          data: z
            .array(
              recordOf(
                z.object({
                  body: z.string().optional(),
                  rate: z.number().optional(),
                  created_at: z.string().optional(),
                  user: z.string().optional(),
                }),
              ),
            )
            .optional(),
        })
        .optional(),
      labels: z.array(z.object({ id: z.number(), text: z.string() })).optional(),
      package_previews: z.array(z.object({ id: z.number(), description: z.string() })).optional(),
      short_review: z.string().optional(),
      similar_packages: z.object({ data: z.array(CompactProductsDataSchema).optional() }).optional(),
      similar_brand_packages: z.object({ data: z.array(CompactProductsDataSchema).optional() }).optional(),
      service_flow: z.array(ServiceStepSchema).optional(),
    }),
  ),
});
/**
 * The package before `fetchProduct` reshapes it. Here the branch name is at
 * `location.data.attributes.name`, afterwards at `location.name`, and `isSurgery` exists only
 * afterwards.
 */
export type RawProductResponse = z.infer<typeof RawProductResponse>;

/** The branches that offer the package. */
export const ProductCartBranchesResponse = z.object({ data: z.array(BranchDataItemSchema).optional() });

/** Other packages to offer for the chosen branch and cart. */
export const ProductCartRelatedResponse = z.object({ data: z.array(ProductsDataSchema).optional() });
