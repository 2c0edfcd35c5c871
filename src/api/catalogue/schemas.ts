import { z } from 'zod';
import { CompactCouponItemSchema } from '../coupons/schemas';
import { recordOf } from '../record';

/**
 * The page that a card, banner or carousel opens: "Brand", "Package", "ShoppingPage", "CategoryTag" or "MobileWidget".
 * Any other kind opens nothing; without a redirect a card opens the product of its own id.
 */
export const RedirectSchema = z.object({ id: z.number(), type: z.string() }).nullish();
export type RedirectSchema = z.infer<typeof RedirectSchema>;

/** Kilometres from the person's position. */
export const Distance = z.union([z.string(), z.number()]);
export type Distance = z.infer<typeof Distance>;

export const BannerAttributes = z.object({
  image: z.string().nullish(),
  /** The web page to open when `target_type` is "WebURL". */
  link: z.string().nullish(),
  target_id: z.number().nullish(),
  target_type: z.string().nullish(),
  /** Wins over the target. */
  redirect: RedirectSchema,
});
export type BannerAttributes = z.infer<typeof BannerAttributes>;

export const BannerSchema = z.object({ id: z.string(), type: z.literal('banners'), attributes: BannerAttributes });
export type BannerSchema = z.infer<typeof BannerSchema>;

/** A small product card. */
export const CompactProductsDataSchema = recordOf(
  z.object({
    brand_name: z.string().nullish(),
    cash_current_percentage_rebate: z.number().nullish(),
    cash_price_with_rebate: z.number().nullish(),
    category: z.string().nullish(),
    image: z.url().nullish(),
    name: z.string(),
    price: z.number(),
    price_with_rebate: z.number().nullish(),
    /** Percent. */
    rebate: z.number().optional(),
    custom_coupon_label: z.string().nullish(),
    redirect: RedirectSchema,
  }),
);
export type CompactProductsDataSchema = z.infer<typeof CompactProductsDataSchema>;

const CardAction = z.object({ action_type: z.string().nullish() }).nullish();

export const ProductsAttributesSchema = z.object({
  brand_id: z.number().optional(),
  brand_image: z.url().optional(),
  brand_name: z.string().optional(),
  brand_redirect: RedirectSchema,
  /** A secondary "qr_prompt_pay" is payable by QR code, "tavoro_chat" in cash after a consultation. */
  call_to_actions: z.object({ primary: CardAction, secondary: CardAction }).nullish(),
  cash_current_percentage_rebate: z.number().nullish(),
  cash_price_with_rebate: z.number().nullish(),
  category: z.string().optional(),
  coupon: z.string().nullish(),
  custom_coupon_label: z.string().nullish(),
  /** To pay now, in place of the price; 0 is a free deposit. */
  deposit_fee: z.number().nullish(),
  /** Unix seconds. */
  discount_end_date: z.number().nullish(),
  distance: Distance.optional(),
  full_url: z.string().nullish(),
  image: z.url().nullish(),
  labels: z.array(z.object({ text: z.string() })).optional(),
  freebie_name: z.string().nullish(),
  name: z.string(),
  price: z.number(),
  price_with_rebate: z.number().nullish(),
  /** The amount that paying by QR code saves. */
  qr_payment_discount: z.number().nullish(),
  /** 0 is not rated yet. */
  rating: z.number().optional(),
  /** Percent. */
  rebate: z.number().optional(),
  redirect: RedirectSchema,
  /** Percent of the campaign's stock. */
  remaining_inventory_percentage: z.number().nullish(),
  review: z.string().nullish(),
  top_seller_label: z.number().nullish(),
  unit: z.string().nullish(),
  /** "Regular", "QX care" (surgery), "Campaign", "Exclusive" or "One Price". */
  visual_type: z.string().optional(),
  /** False greys the card out. */
  visible: z.boolean().optional(),
});
export type ProductsAttributesSchema = z.infer<typeof ProductsAttributesSchema>;

/** A full product card. */
export const ProductsDataSchema = recordOf(ProductsAttributesSchema);
export type ProductsDataSchema = z.infer<typeof ProductsDataSchema>;

const ExclusiveCoupon = z
  .object({ id: z.number(), discount_type: z.enum(['percentage', 'value']), discount: z.number() })
  .nullish();

/** A brand with those of its products that fit a listing. */
export const BrandGroupSchema = recordOf(
  z.object({
    brand_review: z.string().nullish(),
    distance: Distance,
    image: z.string(),
    /** [latitude, longitude] of each branch. */
    location: z.array(z.array(z.number())).optional(),
    name: z.string(),
    packages: z.array(ProductsDataSchema),
    /** [lowest, highest]. */
    price_range: z.array(z.number()).optional(),
    rating: z.number(),
    redirect: RedirectSchema,
    top_seller_label: z.number().nullish(),
    exclusive_coupons: z.object({ online: ExclusiveCoupon, offline: ExclusiveCoupon }).nullish(),
  }),
);
export type BrandGroupSchema = z.infer<typeof BrandGroupSchema>;

export const TagCarouselSchema = z.object({
  id: z.string(),
  attributes: z.object({
    display_name: z.string().nullish(),
    /** "blue", "green" or "red"; anything else is a fourth look. */
    color: z.string().nullish(),
    position: z.number(),
    category_tag: z.object({
      data: z.object({
        id: z.string(),
        attributes: z.object({ packages: z.object({ data: z.array(CompactProductsDataSchema) }) }),
      }),
    }),
    redirect: RedirectSchema,
  }),
});
export type TagCarouselSchema = z.infer<typeof TagCarouselSchema>;

/** A page of a listing, grouped by brand. */
export const ProductsQueryResponse = z.object({
  data: z.array(BrandGroupSchema),
  meta: z
    .object({
      next_page: z.number().nullish(),
      name: z.string().optional(),
      url: z.string().optional(),
      tag_carousels: z.object({ data: z.array(TagCarouselSchema) }).nullish(),
      online_coupons: z.object({ data: z.array(CompactCouponItemSchema).nullish() }).nullish(),
    })
    .nullish(),
});
export type ProductsQueryResponse = z.infer<typeof ProductsQueryResponse>;

/** A page of products without their brands. */
export const ProductsBrandResponse = z.object({
  data: z.array(ProductsDataSchema),
  meta: z.object({ next_page: z.number().nullish(), name: z.string().optional() }),
});
export type ProductsBrandResponse = z.infer<typeof ProductsBrandResponse>;

export const ReviewsSchema = z.array(
  z.object({
    id: z.union([z.string(), z.number()]),
    /** Sent back as `review_type` to open the full list at this review. */
    type: z.string(),
    attributes: z.object({
      body: z.string(),
      rate: z.number(),
      created_at: z.string(),
      user: z.string().nullish(),
      upvotes: z.number().nullish(),
      source_name: z.string().nullish(),
      first_name: z.string().nullish(),
      last_name: z.string().nullish(),
      package_id: z.number().nullish(),
      brand_name: z.string().nullish(),
      category: z.string().nullish(),
      title: z.string().nullish(),
      final_price: z.number().nullish(),
      image_url: z.url().nullish(),
      current_user_liked: z.boolean().nullish(),
    }),
  }),
);
export type ReviewsSchema = z.infer<typeof ReviewsSchema>;

export const ReviewsResponse = z.object({
  data: ReviewsSchema,
  meta: z.object({ next_page: z.number().nullish(), rating: z.number(), total_count: z.number() }),
});
export type ReviewsResponse = z.infer<typeof ReviewsResponse>;
