import { z } from 'zod';
import { recordOf } from '../recordOf';

export const ProductOptionSchema = recordOf(
  z.object({
    name: z.string(),
    description_exists: z.boolean(),
    price: z.number().optional(),
    discounted_price: z.number().optional(),
    cash_discounted_price: z.number().optional(),
    promo_price: z.number().optional(),
  }),
);
export type ProductOptionSchema = z.infer<typeof ProductOptionSchema>;

export const ProductOptionGroupSchema = recordOf(
  z.object({
    title: z.string(),
    required: z.boolean(),
    position: z.number().optional(),
    selection_type: z.enum(['single', 'multiple']),
    options: z.array(ProductOptionSchema).optional(),
  }),
);
export type ProductOptionGroupSchema = z.infer<typeof ProductOptionGroupSchema>;

/** The add-ons that a package can be put together from. */
export const ProductOptionsResponseSchema = z.object({
  data: z.array(ProductOptionGroupSchema).optional(),
  meta: z
    .object({
      package_price: z.number().optional(),
      /** Replaces `package_price` if it is set. */
      cash_discounted_price: z.number().optional(),
      /** At least one add-on must be chosen. */
      addon_required: z.boolean().optional(),
    })
    .optional(),
});

export const ProductOptionInfoResponseSchema = z.object({
  data: recordOf(z.object({ name: z.string(), description: z.string() })),
});

/** The cart's packages whose chosen add-ons were withdrawn. */
export const RemovedProductOptionsResponseSchema = z.object({
  data: z
    .array(
      recordOf(
        z.object({
          title: z.string(),
          removed_package_addon_names: z.array(z.string()).optional(),
          image: z.url(),
          /** The add-ons that are still chosen, by option group. */
          selected_package_addon_ids: z.record(z.string(), z.array(z.number())),
          /** False: the package stays valid without the removed ones. */
          reselect_required: z.boolean(),
        }),
      ),
    )
    .optional(),
});
export type RemovedProductOptionsResponseSchema = z.infer<typeof RemovedProductOptionsResponseSchema>;

export const DeleteRemovedProductOptionsResponseSchema = z.object({ success: z.boolean() });
