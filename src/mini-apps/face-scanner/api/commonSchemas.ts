import { z } from 'zod';

/** What the scanner's answers are made of. */

export const ImageMediaTypeSchema = z.enum(['image/jpeg', 'image/png', 'image/webp']);
export const SupportedLanguageSchema = z.enum(['th', 'en', 'id']);

export const SkinAgeSchema = z.object({ min: z.number(), max: z.number(), display: z.string() });

export const SkinAgeLevelSchema = z.enum(['excellent', 'good', 'fair', 'needs-attention', 'requires-care']);

export const AttributeScoreSchema = z.object({
  /** Out of 100. */
  score: z.number(),
  level: SkinAgeLevelSchema,
  label: z.string(),
  description: z.string(),
  emoji: z.string(),
});

export const SkinAttributesSchema = z.object({
  texture: AttributeScoreSchema,
  pores: AttributeScoreSchema,
  pigmentation: AttributeScoreSchema,
  wrinkles: AttributeScoreSchema,
  redness: AttributeScoreSchema,
  hydration: AttributeScoreSchema,
  radiance: AttributeScoreSchema,
  firmness: AttributeScoreSchema,
  acne: AttributeScoreSchema,
  underEye: AttributeScoreSchema,
  oilBalance: AttributeScoreSchema,
});

export const RecommendationsSchema = z.object({
  immediate: z.string(),
  skincare: z.array(z.string()),
  lifestyle: z.array(z.string()),
  professional: z.string().nullable(),
});

const winner = z.enum(['A', 'B', 'tie']);

export const FaceResultSchema = z.object({
  skinAge: SkinAgeSchema,
  overallScore: z.number(),
  highlights: z.array(z.string()),
  lowlights: z.array(z.string()),
});

export const ComparisonSummarySchema = z.object({
  winner,
  winnerLabel: z.string(),
  margin: z.enum(['close', 'slight', 'clear']),
  summary: z.string(),
});

export const ComparisonBreakdownItemSchema = z.object({
  attribute: z.string(),
  scoreA: z.number(),
  scoreB: z.number(),
  winner,
  description: z.string(),
});

/** What a refusal says. Callers look into `error` for the month's credits. */
export const ApiErrorSchema = z.object({
  success: z.literal(false),
  error: z.string(),
  locked: z.boolean().optional(),
  expired: z.boolean().optional(),
});
