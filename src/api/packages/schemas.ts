import { z } from 'zod';
import { BranchDataItemSchema, CompactBranchSchema } from '../branches/schemas';
import { CompactProductsDataSchema, Distance, ProductsDataSchema } from '../catalogue/schemas';
import { recordOf } from '../record';

export const FrequentlyAskedQuestionsSchema = z.array(
  recordOf(
    z.object({
      text: z.string(),
      created_at: z.string(),
      /** Who asked. */
      user: z.string().nullish(),
      answer: z.object({ text: z.string(), created_at: z.string() }),
    }),
  ),
);
export type FrequentlyAskedQuestionsSchema = z.infer<typeof FrequentlyAskedQuestionsSchema>;

export const FrequentlyAskedQuestionsResponse = z.object({
  data: FrequentlyAskedQuestionsSchema,
  meta: z.object({ next_page: z.number().nullish() }),
});
export type FrequentlyAskedQuestionsResponse = z.infer<typeof FrequentlyAskedQuestionsResponse>;

export const AskQuestionResponse = z.object({ status: z.string(), ref: z.string().nullish() });
export type AskQuestionResponse = z.infer<typeof AskQuestionResponse>;

export const ProductPreviewsSchema = z
  .array(
    z.object({
      id: z.union([z.number(), z.string()]),
      type: z.string(),
      attributes: z.object({ description: z.string() }),
    }),
  )
  .nullish();
export type ProductPreviewsSchema = z.infer<typeof ProductPreviewsSchema>;

export const ProductPreviewsResponse = z.object({ data: ProductPreviewsSchema });
export type ProductPreviewsResponse = z.infer<typeof ProductPreviewsResponse>;

export const ProductPriceSchema = z.object({
  price: z.number(),
  unit: z.string().nullish(),
  cash_price_with_rebate: z.number().optional(),
  /** Percent. */
  cash_current_percentage_rebate: z.number().optional(),
  price_with_rebate: z.number().nullish(),
  /** Percent. */
  current_percentage_rebate: z.number().optional(),
  /** To pay now. */
  deposit_fee: z.number().optional(),
  surgery_start_price: z.number().nullish(),
  surgery_end_price: z.number().nullish(),
  /** The price is the lowest one. */
  price_starting_from: z.boolean().nullish(),
});
export type ProductPriceSchema = z.infer<typeof ProductPriceSchema>;

export const ProductCallToActionsSchema = z.object({
  primary: z.object({
    add_to_cart: z.boolean(),
    /** Opens a chat: "tavoro_chat" or "vuduza_chat". */
    chat: z.string().nullish(),
    label: z.string().nullish(),
    action_type: z.string().nullish(),
  }),
  secondary: z.object({
    chat: z.string().nullish(),
    label: z.string().nullish(),
    /** "qr_prompt_pay" is payment by QR code. */
    action_type: z.string().nullish(),
  }),
});
export type ProductCallToActionsSchema = z.infer<typeof ProductCallToActionsSchema>;

const isDate = (text: string) => !Number.isNaN(Date.parse(text));

export const ProductCampaignSchema = z.object({
  id: z.number(),
  name: z.string(),
  description: z.string().nullish(),
  flash_deal: z.boolean(),
  end_date: z.string().refine(isDate, 'Invalid date format').optional(),
});
export type ProductCampaignSchema = z.infer<typeof ProductCampaignSchema>;

export const ServiceStepSchema = recordOf(
  z.object({
    position: z.number(),
    label: z.string(),
    description: z.string().nullish(),
    /** A payment step without a price is paid at the branch. */
    price: z.number().nullish(),
    step_type: z.enum(['appointment', 'payment']).nullish(),
  }),
);
export type ServiceStepSchema = z.infer<typeof ServiceStepSchema>;

const Pictures = z.array(z.object({ image: z.string() })).nullish();

/** The product page. */
export const ProductAnswer = z.object({
  data: recordOf(
    z.object({
      title: z.string(),
      rating: z.number(),
      /** "QX care" is a surgery, with a page style and prices of its own. */
      visual_type: z.string(),
      lowest_installment_value: z.number().nullish(),
      most_profitable_coupon: z
        .object({ discount: z.number().nullish(), coupon_applied: z.boolean().nullish() })
        .nullish(),
      custom_coupon_label: z.string().nullish(),
      locations_quantity: z.number(),
      reviews_avg_rate: z.number().nullish(),
      reviews_quantity: z.number(),
      related_content_quantity: z.number(),
      faq_quantity: z.number(),
      brand_name: z.string(),
      category: z.string().nullish(),
      /** With `end_at` it counts down. */
      freebie: z
        .object({
          name: z.string(),
          description: z.string().nullish(),
          icon: z.url(),
          end_at: z.string().nullish(),
        })
        .nullish(),
      brand_id: z.number(),
      brand_rating: z.number().nullish(),
      top_seller_label: z.number().nullish(),
      /** Put together from add-ons. */
      diy_package: z.boolean().optional(),
      price: ProductPriceSchema,
      /** The package's page on the shop site, to share. */
      full_url: z.string(),
      call_to_actions: ProductCallToActionsSchema,
      discount_campaigns: z.array(ProductCampaignSchema).nullish(),
      related_contents: z
        .object({
          data: z.array(recordOf(z.object({ title: z.string(), url: z.string(), cover_image: z.string() }))),
        })
        .nullish(),
      brand_image: z.string(),
      media: z.object({
        brand: Pictures,
        package: Pictures,
        review: z.array(z.union([z.object({ image: z.string() }), z.object({ video: z.string() })])).nullish(),
      }),
      /** The nearest branch. */
      location: z
        .object({
          data: recordOf(z.object({ name: z.string(), address: z.string().nullish(), distance: Distance })),
        })
        .nullish(),
      brand_locations: z.object({ data: z.array(CompactBranchSchema) }).nullish(),
      details: z.array(z.object({ title: z.string(), description: z.string() })).nullish(),
      frequently_asked_questions: z.object({ data: FrequentlyAskedQuestionsSchema }).nullish(),
      package_reviews: z
        .object({
          data: z.array(
            recordOf(
              z.object({ body: z.string(), rate: z.number(), created_at: z.string(), user: z.string().nullish() }),
            ),
          ),
        })
        .nullish(),
      labels: z.array(z.object({ id: z.number(), text: z.string() })).nullish(),
      package_previews: z.array(z.object({ id: z.number(), description: z.string() })).nullish(),
      short_review: z.string().nullish(),
      similar_packages: z.object({ data: z.array(CompactProductsDataSchema) }).nullish(),
      similar_brand_packages: z.object({ data: z.array(CompactProductsDataSchema) }).nullish(),
      service_flow: z.array(ServiceStepSchema).nullish(),
    }),
  ),
});
export type ProductAnswer = z.infer<typeof ProductAnswer>;

/** Where the package can be bought. */
export const ProductCartBranchesResponse = z.object({ data: z.array(BranchDataItemSchema) });
export type ProductCartBranchesResponse = z.infer<typeof ProductCartBranchesResponse>;

/** What else to offer for the chosen branch and cart. */
export const ProductCartRelatedResponse = z.object({ data: z.array(ProductsDataSchema) });
export type ProductCartRelatedResponse = z.infer<typeof ProductCartRelatedResponse>;
