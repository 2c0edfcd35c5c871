import { z } from 'zod';
import { recordOf } from '../record';

export const ProductOptionSchema = recordOf(
  z.object({
    name: z.string(),
    description_exists: z.boolean(),
    price: z.number().nullish(),
    discounted_price: z.number().nullish(),
    cash_discounted_price: z.number().nullish(),
    promo_price: z.number().nullish(),
  }),
);
export type ProductOptionSchema = z.infer<typeof ProductOptionSchema>;

export const ProductOptionGroupSchema = recordOf(
  z.object({
    title: z.string(),
    required: z.boolean(),
    position: z.number(),
    selection_type: z.enum(['single', 'multiple']),
    options: z.array(ProductOptionSchema),
  }),
);
export type ProductOptionGroupSchema = z.infer<typeof ProductOptionGroupSchema>;

/** The add-ons from which a package is put together. */
export const ProductOptionsResponseSchema = z.object({
  data: z.array(ProductOptionGroupSchema),
  meta: z.object({
    package_price: z.number(),
    /** When set, it stands in for `package_price`. */
    cash_discounted_price: z.number().nullish(),
    /** At least one add-on must be chosen. */
    addon_required: z.boolean().nullish(),
  }),
});
export type ProductOptionsResponseSchema = z.infer<typeof ProductOptionsResponseSchema>;

export const ProductOptionInfoResponseSchema = z.object({
  data: recordOf(z.object({ name: z.string(), description: z.string() })),
});
export type ProductOptionInfoResponseSchema = z.infer<typeof ProductOptionInfoResponseSchema>;

/** The cart's packages that lost add-ons. */
export const RemovedProductOptionsResponseSchema = z.object({
  data: z.array(
    recordOf(
      z.object({
        title: z.string(),
        removed_package_addon_names: z.array(z.string()),
        image: z.url(),
        /** Those still chosen, by option group. */
        selected_package_addon_ids: z.record(z.string(), z.array(z.number())),
        /** False: the package stays valid without the removed ones. */
        reselect_required: z.boolean(),
      }),
    ),
  ),
});
export type RemovedProductOptionsResponseSchema = z.infer<typeof RemovedProductOptionsResponseSchema>;

export const DeleteRemovedProductOptionsResponseSchema = z.object({ success: z.boolean() });
export type DeleteRemovedProductOptionsResponseSchema = z.infer<typeof DeleteRemovedProductOptionsResponseSchema>;
