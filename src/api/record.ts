import { z } from 'zod';

/** The form in which the marketplace sends most records. Ids are texts, also where paths take them as numbers. */
export const recordOf = <Attributes extends z.ZodType>(attributes: Attributes) =>
  z.object({ id: z.string(), type: z.string(), attributes });
