import { z } from 'zod';

/** The marketplace's format for most records. Ids are strings, even where paths take them as numbers. */
export const recordOf = <Attributes extends z.ZodType>(attributes: Attributes) =>
  z.object({ id: z.string(), type: z.string(), attributes });
