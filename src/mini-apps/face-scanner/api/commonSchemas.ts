import { z } from 'zod';

/** Schemas that several of the scanner's endpoints share. */

/** Leaves out a field that is missing or malformed, so that the rest of the answer can be used: the user has paid for it. */
export const maybe = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

export const text = maybe(z.string());
export const number = maybe(z.number());
export const flag = maybe(z.boolean());
const texts = maybe(z.array(z.string()));

/** Leaves out malformed items. */
export const listOf = <Schema extends z.ZodType>(schema: Schema) =>
  maybe(z.array(maybe(schema)).transform((items) => items.filter((item) => item !== undefined)));

export const ImageMediaTypeSchema = z.enum(['image/jpeg', 'image/png', 'image/webp']);
export const SupportedLanguageSchema = z.enum(['th', 'en', 'id']);

export const SkinAgeSchema = z.object({ min: number, max: number, display: text });

export const AttributeScoreSchema = z.object({
  /** Out of 100. */
  score: z.number(),
  label: text,
  description: text,
});

const attribute = maybe(AttributeScoreSchema);

export const SkinAttributesSchema = z.object({
  texture: attribute,
  pores: attribute,
  pigmentation: attribute,
  wrinkles: attribute,
  redness: attribute,
  hydration: attribute,
  radiance: attribute,
  firmness: attribute,
  acne: attribute,
  underEye: attribute,
  oilBalance: attribute,
});

export const RecommendationsSchema = z.object({
  immediate: text,
  skincare: texts,
  lifestyle: texts,
  professional: text,
});

const winner = maybe(z.enum(['A', 'B', 'tie']));

export const FaceResultSchema = z.object({
  skinAge: maybe(SkinAgeSchema),
  overallScore: number,
  highlights: texts,
  lowlights: texts,
});

export const ComparisonSummarySchema = z.object({ winner, summary: text });

export const ComparisonBreakdownItemSchema = z.object({
  attribute: text,
  scoreA: number,
  scoreB: number,
  winner,
  description: text,
});
