import { z } from 'zod';
import {
  ComparisonBreakdownItemSchema,
  ComparisonSummarySchema,
  FaceResultSchema,
  flag,
  ImageMediaTypeSchema,
  listOf,
  maybe,
  RecommendationsSchema,
  SkinAgeSchema,
  SkinAttributesSchema,
  SupportedLanguageSchema,
  text,
} from './commonSchemas';

/** A JPEG in Base64, without "data:image/jpeg;base64,". */
const photo = z.string();

export const AnalyzeRequestSchema = z.object({
  userId: z.string(),
  imageBase64: photo,
  imageMediaType: ImageMediaTypeSchema.optional(),
  language: SupportedLanguageSchema.optional(),
});

export const AnalyzeScanResultSchema = z.object({
  ...FaceResultSchema.shape,
  attributes: maybe(SkinAttributesSchema),
  summary: text,
  recommendations: maybe(RecommendationsSchema),
});

export const AnalyzeResponseSchema = z.object({
  success: flag,
  scanId: text,
  result: AnalyzeScanResultSchema.catch({}),
});

export const ToBeGeneratorRequestSchema = z.object({
  userId: z.string(),
  imageBase64: photo,
  scanId: z.string(),
  lowlights: z.array(z.string()),
  recommendations: z.object({
    immediate: z.string(),
    skincare: z.array(z.string()),
    lifestyle: z.array(z.string()),
  }),
  skinAge: SkinAgeSchema.optional(),
  language: SupportedLanguageSchema.optional(),
});

export const ToBeGeneratorResponseSchema = z.object({
  success: flag,
  result: z.object({ imageUrl: text, imageBase64: text, improvements: text }).catch({}),
  disclaimer: text,
});

export const CompareRequestSchema = z.object({
  userId: z.string(),
  faceABase64: photo,
  faceBBase64: photo,
  imageMediaType: ImageMediaTypeSchema.optional(),
  language: SupportedLanguageSchema.optional(),
});

export const CompareResultSchema = z.object({
  faceA: maybe(FaceResultSchema),
  faceB: maybe(FaceResultSchema),
  comparison: maybe(ComparisonSummarySchema),
  breakdown: listOf(ComparisonBreakdownItemSchema),
  recommendations: maybe(z.object({ faceA: text, faceB: text })),
  conclusion: text,
});

export const CompareResponseSchema = z.object({
  success: flag,
  comparisonId: text,
  result: CompareResultSchema.catch({}),
  disclaimer: text,
});
