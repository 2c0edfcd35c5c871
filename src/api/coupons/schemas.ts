import { z } from 'zod';

const Discount = z.object({
  /** "value" takes a fixed amount off, everything else a percentage. */
  discount_type: z.string(),
  fixed_price_discount: z.number().optional(),
  percentage_discount: z.number().optional(),
  min_spending: z.number().optional(),
  apply_to_all: z.boolean().optional(),
});

/** A coupon in a strip of small cards. */
export const CompactCouponItemSchema = z.object({
  id: z.union([z.string(), z.number()]),
  type: z.string(),
  attributes: Discount,
});
export type CompactCouponItemSchema = z.infer<typeof CompactCouponItemSchema>;

export const CouponsSchema = z.array(
  z.object({
    id: z.union([z.string(), z.number()]),
    type: z.string(),
    attributes: Discount.extend({
      name: z.string(),
      /** The most that a percentage takes off. */
      max_discount: z.number().optional(),
      /** Usable for the current cart or payment now. */
      available: z.boolean(),
      /** False once it has expired. */
      active: z.boolean(),
      /** True for a coupon to use at a clinic. */
      offline: z.boolean(),
      validity: z.string(),
      max_per_user: z.number().optional(),
      usage_count: z.number().optional(),
      /** "collect": not yet claimed; "collected": claimed; "applied": on the current cart or payment. */
      status: z.enum(['collect', 'applied', 'collected']),
      collectable: z.boolean().optional(),
    }),
  }),
);
export type CouponsSchema = z.infer<typeof CouponsSchema>;

export const CouponsResponse = z.object({ data: CouponsSchema.optional() });

export const CouponStatusResponse = z.object({ status: z.string(), ref: z.string().optional() });

/** `id` is the coupon that the promotion code added; none when the wallet had it already. */
export const SearchCouponResponse = z.object({
  status: z.string(),
  id: z.number().optional(),
  ref: z.string().optional(),
});

export const CouponOnlineDetailsResponse = z.object({ available_products: z.array(z.string()).optional() });

export const CouponOfflineDetailsResponse = z.object({ available_branches: z.array(z.string()).optional() });
