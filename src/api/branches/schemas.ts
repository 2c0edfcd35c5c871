import { z } from 'zod';
import { Distance, ProductsDataSchema, RedirectSchema } from '../catalogue/schemas';
import { CompactCouponItemSchema } from '../coupons/schemas';
import { recordOf } from '../recordOf';

/** The branches of a brand on a product page. */
export const CompactBranchSchema = recordOf(
  z.object({
    name: z.string(),
    address: z.string().optional(),
    distance: Distance.optional(),
    location_photo: z.string().optional(),
  }),
);
export type CompactBranchSchema = z.infer<typeof CompactBranchSchema>;

const BranchOptions = z.array(z.object({ name: z.string(), type: z.string() }));

/** The fields of one branch in a list. The branch page has more: see `BranchResponse`. */
export const BranchesAttributesSchema = z.object({
  address: z.string().optional(),
  brand_id: z.number().optional(),
  brand_image: z.url().optional(),
  brand_options: BranchOptions.optional(),
  /** [latitude, longitude]. */
  coordinates: z.array(z.number()).optional(),
  distance: Distance.optional(),
  lat: z.number().optional(),
  lng: z.number().optional(),
  location_photo: z.string().optional(),
  name: z.string(),
  /** The product for which the branch is listed; its `rebate` is a yes or no, not a percentage. */
  package: z
    .object({
      brand_name: z.string().optional(),
      category: z.string().optional(),
      id: z.number(),
      name: z.string(),
      price: z.number().optional(),
      rebate: z.boolean(),
      redirect: RedirectSchema,
    })
    .optional(),
  /** [lowest, highest]. */
  price_range: z.array(z.number()).optional(),
  /** The branch has already been chosen. */
  selected: z.boolean().optional(),
});
export type BranchesAttributesSchema = z.infer<typeof BranchesAttributesSchema>;

export const BranchDataItemSchema = recordOf(BranchesAttributesSchema);
export type BranchDataItemSchema = z.infer<typeof BranchDataItemSchema>;

export const BranchesResponse = z.object({
  data: z.array(BranchDataItemSchema).optional(),
  meta: z.object({ next_page: z.number().optional(), total_count: z.number().optional() }).optional(),
});

/** The branch page. */
export const BranchResponse = z.object({
  data: recordOf(
    z.object({
      address: z.string().optional(),
      brand_id: z.number().optional(),
      brand_image: z.url(),
      brand_name: z.string(),
      brand_options: BranchOptions.optional(),
      business_hours: z.string().optional(),
      distance: Distance.optional(),
      lat: z.number().optional(),
      lng: z.number().optional(),
      media: z.object({ branch: z.array(z.object({ image: z.string() })).optional() }).optional(),
      name: z.string(),
      offline_coupons: z.array(CompactCouponItemSchema).optional(),
      online_coupons: z.array(CompactCouponItemSchema).optional(),
      packages: z.array(ProductsDataSchema).optional(),
    }),
  ),
});
export type BranchResponse = z.infer<typeof BranchResponse>;
