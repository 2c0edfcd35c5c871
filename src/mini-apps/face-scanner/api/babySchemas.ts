import { z } from 'zod';
import { maybe, text } from './commonSchemas';

/** What two faces would have: a boy and a girl, either of which may fail. */
export const BabyGeneratorRequestSchema = z.object({
  userId: z.string(),
  faceABase64: z.string(),
  faceBBase64: z.string(),
  comparisonId: z.string().optional(),
});
export const BabyImageResultSchema = z.object({
  imageBase64: text,
  gcsPath: text,
  description: text,
  success: maybe(z.boolean()),
});
export const BabyTraitsSchema = z.object({
  model: text,
  generated: maybe(z.boolean()),
  type: text,
  age: text,
});
export const BabyGeneratorResultSchema = z.object({
  boy: maybe(BabyImageResultSchema),
  girl: maybe(BabyImageResultSchema),
  traits: maybe(BabyTraitsSchema),
});
export const BabyGeneratorResponseSchema = z.object({
  success: maybe(z.boolean()),
  babyId: text,
  result: BabyGeneratorResultSchema,
  imagesStored: maybe(z.boolean()),
  isPlaceholder: maybe(z.boolean()),
  generationMethod: text,
  disclaimer: text,
  generatedAt: text,
});
