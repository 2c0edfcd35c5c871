import { z } from 'zod';

/** What a price costs by the month. */
export const InstallmentsResponse = z.object({
  data: z.object({
    id: z.string().optional(),
    type: z.string().optional(),
    attributes: z.object({
      price_with_rebate: z.number().optional(),
      installments_per_month: z
        .array(z.object({ price: z.number().optional(), month: z.number().optional() }))
        .optional(),
      /** The price is too low: `left` is missing to `start_price`, the lowest that can be paid by the month. */
      left_to_installment: z.object({ left: z.number().optional(), start_price: z.number().optional() }).optional(),
      price: z.number().optional(),
    }),
  }),
});
export type InstallmentsResponse = z.infer<typeof InstallmentsResponse>;

/** The packages of a cart, each with its plans. */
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
