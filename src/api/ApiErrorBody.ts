import { z } from 'zod';

/** The body of a refused marketplace request. Screens show `description` as it is. */
export const ApiErrorBody = z.object({
  status: z.number(),
  error: z.string(),
  description: z.string(),
});
export type ApiErrorBody = z.infer<typeof ApiErrorBody>;
