import { z } from 'zod';
import { BannerSchema, Distance, ProductsDataSchema, ReviewsSchema } from '../catalogue/schemas';
import { CompactCouponItemSchema } from '../coupons/schemas';
import { recordOf } from '../recordOf';

/** An article about the brand, opened in the in-app web page. */
export const ProductArticleDataSchema = z.object({
  id: z.number(),
  title: z.string(),
  image: z.url(),
  url: z.url(),
});
export type ProductArticleDataSchema = z.infer<typeof ProductArticleDataSchema>;

/** The brand page, with the products that match the filters. */
export const BrandResponse = z.object({
  data: recordOf(
    z.object({
      articles: z.array(ProductArticleDataSchema).optional(),
      branches: z
        .object({
          count: z.number().optional(),
          nearest_address: z.string().optional(),
          distance: Distance.optional(),
        })
        .optional(),
      brand_options: z.array(z.object({ id: z.number(), name: z.string(), type: z.string() })).optional(),
      description: z.string().optional(),
      /** The brand's page on the shop site, to share. */
      full_url: z.string().optional(),
      logo: z.url(),
      media: z.object({ brand: z.array(z.object({ image: z.string() })).optional() }).optional(),
      name: z.string(),
      offline_coupons: z.array(CompactCouponItemSchema).optional(),
      online_coupons: z.array(CompactCouponItemSchema).optional(),
      packages: z.array(ProductsDataSchema).optional(),
      /** The page is shown in the brand's own colours, if there is a background colour. */
      preferred_partner: z.boolean(),
      preferred_partner_colors: z
        .object({
          background_color: z.string().optional(),
          button_background_color: z.string().optional(),
          text_color: z.string().optional(),
        })
        .optional(),
      review_rate: z.object({ rate: z.number().optional(), top_review: z.string().optional() }).optional(),
      reviews: z
        .object({
          reviews_count: z.number().optional(),
          total_rate: z.number().optional(),
          reviews: ReviewsSchema.optional(),
        })
        .optional(),
      top_seller: z.number().optional(),
    }),
  ),
});
export type BrandResponse = z.infer<typeof BrandResponse>;

/** The "about" text, by paragraphs; only those tagged "p" are shown. */
export const BrandInfoResponse = z.object({
  data: recordOf(z.object({ description: z.array(z.object({ tag: z.string(), content: z.string() })).optional() })),
});

export const BrandBannersResponse = z.object({ data: z.array(BannerSchema).optional() });
