import { z } from 'zod';
import { CompactCouponItemSchema } from '../coupons/schemas';
import { recordOf } from '../recordOf';

/**
 * The page that a card, banner or carousel opens: "Brand", "Package", "ShoppingPage", "CategoryTag" or "MobileWidget".
 * Any other kind opens nothing; without a redirect a card opens the product of its own id.
 */
export const RedirectSchema = z.object({ id: z.number(), type: z.string() }).optional();
export type RedirectSchema = z.infer<typeof RedirectSchema>;

/** Kilometres from the person's position. */
export const Distance = z.union([z.string(), z.number()]);
export type Distance = z.infer<typeof Distance>;

export const BannerAttributes = z.object({
  image: z.string().optional(),
  /** The web page to open when `target_type` is "WebURL". */
  link: z.string().optional(),
  target_id: z.number().optional(),
  target_type: z.string().optional(),
  /** Used in place of the target if it is set. */
  redirect: RedirectSchema,
});
export type BannerAttributes = z.infer<typeof BannerAttributes>;

export const BannerSchema = z.object({ id: z.string(), type: z.literal('banners'), attributes: BannerAttributes });
export type BannerSchema = z.infer<typeof BannerSchema>;

/** One small product card. */
export const CompactProductsDataSchema = recordOf(
  z.object({
    brand_name: z.string().optional(),
    cash_current_percentage_rebate: z.number().optional(),
    cash_price_with_rebate: z.number().optional(),
    category: z.string().optional(),
    image: z.url().optional(),
    name: z.string(),
    price: z.number().optional(),
    price_with_rebate: z.number().optional(),
    /** Percent. */
    rebate: z.number().optional(),
    custom_coupon_label: z.string().optional(),
    redirect: RedirectSchema,
  }),
);
export type CompactProductsDataSchema = z.infer<typeof CompactProductsDataSchema>;

const CardAction = z.object({ action_type: z.string().optional() }).optional();

/** The fields of one full product card. A new field of cards in listings, brand and branch pages and carts belongs here. */
export const ProductsAttributesSchema = z.object({
  brand_id: z.number().optional(),
  brand_image: z.url().optional(),
  brand_name: z.string().optional(),
  brand_redirect: RedirectSchema,
  /** A secondary "qr_prompt_pay" is payable by QR code, "tavoro_chat" in cash after a consultation. */
  call_to_actions: z.object({ primary: CardAction, secondary: CardAction }).optional(),
  cash_current_percentage_rebate: z.number().optional(),
  cash_price_with_rebate: z.number().optional(),
  category: z.string().optional(),
  coupon: z.string().optional(),
  custom_coupon_label: z.string().optional(),
  /** To pay now, in place of the price; 0 is a free deposit. */
  deposit_fee: z.number().optional(),
  /** Unix seconds. */
  discount_end_date: z.number().optional(),
  distance: Distance.optional(),
  full_url: z.string().optional(),
  image: z.url().optional(),
  labels: z.array(z.object({ text: z.string() })).optional(),
  freebie_name: z.string().optional(),
  name: z.string(),
  price: z.number().optional(),
  price_with_rebate: z.number().optional(),
  /** The amount that paying by QR code saves. */
  qr_payment_discount: z.number().optional(),
  /** 0 is not rated yet. */
  rating: z.number().optional(),
  /** Percent. */
  rebate: z.number().optional(),
  redirect: RedirectSchema,
  /** Percent of the campaign's stock. */
  remaining_inventory_percentage: z.number().optional(),
  review: z.string().optional(),
  top_seller_label: z.number().optional(),
  unit: z.string().optional(),
  /** "Regular", "QX care" (surgery), "Campaign", "Exclusive" or "One Price". */
  visual_type: z.string().optional(),
  /** False greys the card out. */
  visible: z.boolean().optional(),
});
export type ProductsAttributesSchema = z.infer<typeof ProductsAttributesSchema>;

/** One full product card, with its id. */
export const ProductsDataSchema = recordOf(ProductsAttributesSchema);
export type ProductsDataSchema = z.infer<typeof ProductsDataSchema>;

const ExclusiveCoupon = z
  .object({ id: z.number(), discount_type: z.enum(['percentage', 'value']), discount: z.number().optional() })
  .optional();

/** A brand with its products that match a listing. */
export const BrandGroupSchema = recordOf(
  z.object({
    brand_review: z.string().optional(),
    distance: Distance.optional(),
    image: z.string(),
    /** [latitude, longitude] of each branch. */
    location: z.array(z.array(z.number())).optional(),
    name: z.string(),
    packages: z.array(ProductsDataSchema).optional(),
    /** [lowest, highest]. */
    price_range: z.array(z.number()).optional(),
    rating: z.number().optional(),
    redirect: RedirectSchema,
    top_seller_label: z.number().optional(),
    exclusive_coupons: z.object({ online: ExclusiveCoupon, offline: ExclusiveCoupon }).optional(),
  }),
);
export type BrandGroupSchema = z.infer<typeof BrandGroupSchema>;

export const TagCarouselSchema = z.object({
  id: z.string(),
  attributes: z.object({
    display_name: z.string().optional(),
    /** "blue", "green" or "red"; anything else is a fourth look. */
    color: z.string().optional(),
    position: z.number().optional(),
    category_tag: z
      .object({
        data: z
          .object({
            id: z.string(),
            attributes: z.object({
              packages: z.object({ data: z.array(CompactProductsDataSchema).optional() }).optional(),
            }),
          })
          .optional(),
      })
      .optional(),
    redirect: RedirectSchema,
  }),
});
export type TagCarouselSchema = z.infer<typeof TagCarouselSchema>;

/** A page of a listing, grouped by brand. `ProductsBrandResponse` is the one without groups. */
export const ProductsQueryResponse = z.object({
  data: z.array(BrandGroupSchema).optional(),
  meta: z
    .object({
      next_page: z.number().optional(),
      name: z.string().optional(),
      url: z.string().optional(),
      tag_carousels: z.object({ data: z.array(TagCarouselSchema).optional() }).optional(),
      online_coupons: z.object({ data: z.array(CompactCouponItemSchema).optional() }).optional(),
    })
    .optional(),
});
export type ProductsQueryResponse = z.infer<typeof ProductsQueryResponse>;

/** A page of a plain list of products, not grouped by brand: those of one brand, or of a section of a campaign page. */
export const ProductsBrandResponse = z.object({
  data: z.array(ProductsDataSchema).optional(),
  meta: z.object({ next_page: z.number().optional(), name: z.string().optional() }).optional(),
});
export type ProductsBrandResponse = z.infer<typeof ProductsBrandResponse>;

export const ReviewsSchema = z.array(
  z.object({
    id: z.union([z.string(), z.number()]),
    /** Sent back as `review_type` to open the full list at this review. */
    type: z.string(),
    attributes: z.object({
      body: z.string().optional(),
      rate: z.number().optional(),
      created_at: z.string().optional(),
      user: z.string().optional(),
      upvotes: z.number().optional(),
      source_name: z.string().optional(),
      first_name: z.string().optional(),
      last_name: z.string().optional(),
      package_id: z.number().optional(),
      brand_name: z.string().optional(),
      category: z.string().optional(),
      title: z.string().optional(),
      final_price: z.number().optional(),
      image_url: z.url().optional(),
      current_user_liked: z.boolean().optional(),
    }),
  }),
);
export type ReviewsSchema = z.infer<typeof ReviewsSchema>;

export const ReviewsResponse = z.object({
  data: ReviewsSchema.optional(),
  meta: z
    .object({ next_page: z.number().optional(), rating: z.number().optional(), total_count: z.number().optional() })
    .optional(),
});
