import { z } from 'zod';
import { Distance, ProductsAttributesSchema } from '../catalogue/schemas';
import { recordOf } from '../recordOf';

export const CartProductsSelectedLocationSchema = z.object({
  distance: Distance.optional(),
  id: z.number(),
  name: z.string(),
});
export type CartProductsSelectedLocationSchema = z.infer<typeof CartProductsSelectedLocationSchema>;

/** The chosen add-ons by option group: an id if only one can be chosen, else a list of ids. */
export const SelectedPackageAddonIds = z.record(z.string(), z.union([z.number(), z.array(z.number())]));
export type SelectedPackageAddonIds = z.infer<typeof SelectedPackageAddonIds>;

/** One line of a cart; its `id` is the package's. */
export const CartProductsDataSchema = recordOf(
  ProductsAttributesSchema.extend({
    count: z.number().optional(),
    /** Ticked for payment. */
    selected: z.boolean(),
    /** The branch to go to, which a line needs before it can be paid. */
    selected_location: CartProductsSelectedLocationSchema.optional(),
    /** Names of the chosen add-ons, joined by ",". */
    selected_package_addons: z.string().optional(),
    selected_package_addon_ids: SelectedPackageAddonIds.optional(),
  }),
);
export type CartProductsDataSchema = z.infer<typeof CartProductsDataSchema>;

export const CartBrandSchema = z.object({
  id: z.string(),
  name: z.string(),
  packages: z.array(CartProductsDataSchema).optional(),
});
export type CartBrandSchema = z.infer<typeof CartBrandSchema>;

/** A hint at the discount that a coupon gives, or would give. */
export const SuggestedCouponSchema = z.object({
  coupon_applied: z.boolean(),
  discount: z.number().optional(),
  /** Still to spend until the next coupon counts; missing when there is none. */
  min_spending_gap: z.number().optional(),
  next_coupon_discount: z.number().optional(),
  potential_discount: z.number().optional(),
});
export type SuggestedCouponSchema = z.infer<typeof SuggestedCouponSchema>;

export const CartResponse = z.object({
  data: recordOf(
    z.object({
      /** Without any, the cart is empty. */
      brands: z.array(CartBrandSchema),
      /** The amount missing until the ticked lines can be paid in installments. */
      left_to_installment: z.number().optional(),
      has_installment: z.boolean().optional(),
      most_profitable_coupon: z.object({ discount: z.number().optional(), coupon_applied: z.boolean() }).optional(),
      selected_discount: z.number().optional(),
      /** To pay for the ticked lines. */
      selected_discounted_price: z.number().optional(),
      selected_price: z.number().optional(),
      /** To pay for them by QR code, where that is possible. */
      selected_qr_price: z.number().optional(),
      /** Identifies the cart in paths. */
      slug: z.string(),
      suggested_coupon: SuggestedCouponSchema.optional(),
      /** An agent's offer, whose lines can't be changed. */
      temporary: z.boolean(),
    }),
  ),
});
export type CartResponse = z.infer<typeof CartResponse>;

export const DeleteCartResponse = z.object({ status: z.string().optional() });

export const CartQuantityResponse = z.object({ quantity: z.number().optional() });
