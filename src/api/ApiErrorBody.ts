import { z } from 'zod';

/** What the marketplace answers when it refuses a request; screens show `description` as it stands. */
export const ApiErrorBody = z.object({
  status: z.number(),
  error: z.string(),
  description: z.string(),
});
export type ApiErrorBody = z.infer<typeof ApiErrorBody>;
