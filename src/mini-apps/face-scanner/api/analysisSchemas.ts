import { z } from 'zod';
import {
  ComparisonBreakdownItemSchema,
  ComparisonSummarySchema,
  FaceResultSchema,
  ImageMediaTypeSchema,
  RecommendationsSchema,
  SkinAgeSchema,
  SkinAttributesSchema,
  SupportedLanguageSchema,
} from './commonSchemas';

/** Photos travel as bare Base64 of a JPEG. */
const photo = z.string();

const text = z.string().nullish();

export const AnalyzeRequestSchema = z.object({
  userId: z.string(),
  imageBase64: photo,
  imageMediaType: ImageMediaTypeSchema.optional(),
  language: SupportedLanguageSchema.optional(),
});

export const AnalyzeScanResultSchema = z.object({
  skinAge: SkinAgeSchema,
  overallScore: z.number(),
  attributes: SkinAttributesSchema,
  highlights: z.array(z.string()),
  lowlights: z.array(z.string()),
  summary: z.string(),
  recommendations: RecommendationsSchema,
});

export const AnalyzeResponseSchema = z.object({
  success: z.boolean(),
  scanId: z.string(),
  result: AnalyzeScanResultSchema,
  imageStored: z.boolean(),
  disclaimer: z.string(),
  generatedAt: z.string(),
});

export const ToBeGeneratorRequestSchema = z.object({
  userId: z.string(),
  imageBase64: photo,
  scanId: z.string(),
  lowlights: z.array(z.string()),
  recommendations: RecommendationsSchema.omit({ professional: true }),
  skinAge: SkinAgeSchema.optional(),
  language: SupportedLanguageSchema.optional(),
});

export const ToBeGeneratorResultSchema = z.object({
  imageUrl: text,
  imageBase64: text,
  improvements: text,
  description: text,
});

export const ToBeGeneratorResponseSchema = z.object({
  success: z.boolean(),
  tobeId: z.string(),
  result: ToBeGeneratorResultSchema,
  generationMethod: z.string(),
  disclaimer: z.string(),
  generatedAt: z.string(),
});

export const CompareRequestSchema = z.object({
  userId: z.string(),
  faceABase64: photo,
  faceBBase64: photo,
  imageMediaType: ImageMediaTypeSchema.optional(),
  language: SupportedLanguageSchema.optional(),
});

export const CompareResultSchema = z.object({
  faceA: FaceResultSchema,
  faceB: FaceResultSchema,
  comparison: ComparisonSummarySchema,
  breakdown: z.array(ComparisonBreakdownItemSchema),
  recommendations: z.object({ faceA: z.string(), faceB: z.string() }),
  conclusion: z.string(),
});

export const CompareResponseSchema = z.object({
  success: z.boolean(),
  comparisonId: z.string(),
  result: CompareResultSchema,
  imagesStored: z.boolean(),
  babyGeneratorUnlocked: z.boolean(),
  disclaimer: z.string(),
  generatedAt: z.string(),
});
