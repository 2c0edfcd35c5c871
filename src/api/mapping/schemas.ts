import { z } from 'zod';

/** Links to the shop site. */
export const MappingBody = z.array(z.object({ type: z.string().optional(), url: z.string() }));

/** The page that each link stands for. */
export const MappingResponse = z.array(
  z.object({
    /** "not_found" for a link that stands for none. */
    id: z.union([z.string(), z.number()]),
    /** "package", "brand", "branch", "category", "shopping_page", "category_tag" or "highlight". */
    type: z.string().optional(),
    /** The link as it was asked for. */
    url: z.string(),
  }),
);
