import { z } from 'zod';
import { ProductsDataSchema } from '../catalogue/schemas';
import { recordOf } from '../recordOf';

const RecommendationCard = recordOf(
  z.object({ title: z.string(), description: z.string(), landing_url: z.url(), image: z.url() }),
);

/** A feed mixes records of many kinds; the app shows those of type "package", which are product cards. */
export const ProfileRecommendationsSchema = z
  .array(z.union([RecommendationCard, ProductsDataSchema, z.record(z.string(), z.unknown())]))
  .optional();
export type ProfileRecommendationsSchema = z.infer<typeof ProfileRecommendationsSchema>;

export const ProfileRecommendationsResponse = z.object({
  data: ProfileRecommendationsSchema,
  meta: z.object({ next_page: z.number().optional() }).optional(),
});
