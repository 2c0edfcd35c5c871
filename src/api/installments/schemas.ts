import { z } from 'zod';

/** The monthly installments for a price. */
export const InstallmentsResponse = z.object({
  data: z.object({
    id: z.string().optional(),
    type: z.string().optional(),
    attributes: z.object({
      price_with_rebate: z.number().optional(),
      installments_per_month: z
        .array(z.object({ price: z.number().optional(), month: z.number().optional() }))
        .optional(),
      /** Set if the price is too low: `start_price` is the lowest that can be paid in installments, `left` the difference. */
      left_to_installment: z.object({ left: z.number().optional(), start_price: z.number().optional() }).optional(),
      price: z.number().optional(),
    }),
  }),
});
export type InstallmentsResponse = z.infer<typeof InstallmentsResponse>;

/** The packages of a cart, with the installment plans for each. */
export const InstallmentsPackagesResponse = z.object({
  data: z
    .array(
      z.object({
        id: z.string(),
        type: z.string().optional(),
        attributes: z.object({
          title: z.string().optional(),
          price: z.number().optional(),
          steps: z.array(z.number()).optional(),
          image: z.string().optional(),
        }),
      }),
    )
    .optional(),
});
