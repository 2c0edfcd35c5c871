import { z } from 'zod';
import { AnalyzeScanResultSchema, CompareResultSchema } from './analysisSchemas';
import { ComparisonSummarySchema, FaceResultSchema, SkinAgeSchema } from './commonSchemas';

/** What the scanner keeps of a person, and what can be done with it. */

export const CreditsStatusSchema = z.object({
  success: z.boolean(),
  userId: z.string(),
  isTestUser: z.boolean(),
  /** Left this month. */
  credits: z.number(),
  maxCredits: z.number(),
  /** "2026-03". */
  currentMonth: z.string(),
  totalCreditsUsed: z.number().optional(),
  totalGenerations: z.number().optional(),
  lastGenerationAt: z.string().nullish(),
  isNewUser: z.boolean().optional(),
  canGenerate: z.boolean(),
  babyGeneratorUnlocked: z.boolean().optional(),
  message: z.string().optional(),
});
export const CheckCreditsResponseSchema = CreditsStatusSchema;

export const HistoryItemTypeSchema = z.enum([
  'scan',
  'comparison',
  'baby',
  'futureSelf',
  'genderSwap',
  'petTwin',
  'kpopTransform',
  'passportPhoto',
  'animeTransform',
  'thaiEraTransform',
  'bridalTransform',
  'hairstyle',
]);

const address = z.string().nullish();

const stored = {
  id: z.string(),
  /** An ISO 8601 text, or the database's own form. */
  createdAt: z.union([z.string(), z.object({ _seconds: z.number(), _nanoseconds: z.number().optional() })]),
};

export const ScanHistoryItemSchema = z.object({
  ...stored,
  type: z.literal('scan').optional(),
  overallScore: z.number().optional(),
  skinAge: SkinAgeSchema.optional(),
  imageUrl: address,
});

export const ComparisonHistoryItemSchema = z.object({
  ...stored,
  type: z.literal('comparison').optional(),
  winner: ComparisonSummarySchema.shape.winner.optional(),
  faceAUrl: address,
  faceBUrl: address,
  faceA: FaceResultSchema.optional(),
  faceB: FaceResultSchema.optional(),
  comparison: ComparisonSummarySchema.optional(),
});

const child = z.object({ signedUrl: address, imageUrl: address });

export const BabyHistoryItemSchema = z.object({
  ...stored,
  type: z.literal('baby').optional(),
  boy: child.optional(),
  girl: child.optional(),
});

/** All nine transforms: each has its own names for the picture and the option. */
export const TransformHistoryItemSchema = z.object({
  ...stored,
  originalUrl: address,
  futureUrl: address,
  swappedUrl: address,
  petUrl: address,
  kpopUrl: address,
  passportUrl: address,
  animeUrl: address,
  eraUrl: address,
  bridalUrl: address,
  styledUrl: address,
  targetAge: z.number().optional(),
  targetGender: z.enum(['male', 'female']).optional(),
  petType: z.string().optional(),
  gender: z.string().optional(),
  backgroundType: z.string().optional(),
  animeStyle: z.string().optional(),
  era: z.string().optional(),
  bridalStyle: z.string().optional(),
  styleName: z.string().optional(),
});

const transforms = z.array(TransformHistoryItemSchema).optional();

export const HistoryDataSchema = z.object({
  items: z.array(z.unknown()).optional(),
  scans: z.array(ScanHistoryItemSchema).optional(),
  comparisons: z.array(ComparisonHistoryItemSchema).optional(),
  babies: z.array(BabyHistoryItemSchema).optional(),
  futureSelf: transforms,
  genderSwap: transforms,
  petTwin: transforms,
  kpopTransform: transforms,
  passportPhotos: transforms,
  animeTransform: transforms,
  thaiEraTransform: transforms,
  bridalTransform: transforms,
  hairstyles: transforms,
  counts: z.object({ scans: z.number(), comparisons: z.number(), babies: z.number(), total: z.number() }).optional(),
});

export const GetHistoryResponseSchema = z.object({ success: z.boolean(), data: HistoryDataSchema });

/** A stored result comes as the database has it: whoever reads it expects any of its fields to be missing. */
export const GetItemResponseSchema = z.object({ success: z.boolean(), data: z.unknown().optional() });

export const DeleteItemResponseSchema = z.object({
  success: z.boolean(),
  deleted: z.boolean().optional(),
  message: z.string().optional(),
});
export const DeleteAllHistoryResponseSchema = z.object({ success: z.boolean(), message: z.string().optional() });
export const SendSupportMessageResponseSchema = z.object({ success: z.boolean(), message: z.string().optional() });

export const ShareTypeSchema = z.enum(['analysis', 'comparison']);
export const ShareRequestSchema = z.object({ type: ShareTypeSchema, id: z.string(), userId: z.string().optional() });
export const ShareResponseSchema = z.object({
  success: z.boolean(),
  action: z.literal('share'),
  shareId: z.string(),
  shareUrl: z.string(),
  expiresAt: z.string(),
});

export const GetSharedRequestSchema = z.object({ type: ShareTypeSchema, id: z.string() });

const shared = { success: z.boolean(), action: z.literal('getShared') };

export const SharedAnalysisDataSchema = AnalyzeScanResultSchema.extend({ createdAt: z.string().nullable() });
export const GetSharedAnalysisResponseSchema = z.object({
  ...shared,
  data: SharedAnalysisDataSchema,
  imageUrl: z.string().nullable(),
});

export const SharedComparisonDataSchema = CompareResultSchema.extend({
  comparison: ComparisonSummarySchema.optional(),
  disclaimer: z.string().optional(),
  createdAt: z.string().nullable(),
});
export const GetSharedComparisonResponseSchema = z.object({
  ...shared,
  data: SharedComparisonDataSchema,
  images: z.object({ faceA: z.string().nullable(), faceB: z.string().nullable() }),
});

export const FooterFeatureTypeSchema = z.enum([
  'hairstyle',
  'anime',
  'baby',
  'futureSelf',
  'genderSwap',
  'petTwin',
  'kpop',
  'passport',
  'bridal',
  'thaiEra',
  'skinScan',
  'comparison',
  'default',
]);
/** One of the two pictures. */
export const AddFooterRequestSchema = z.object({
  imageUrl: z.string().optional(),
  imageBase64: z.string().optional(),
  featureType: FooterFeatureTypeSchema,
});
export const AddFooterResponseSchema = z.object({
  success: z.boolean(),
  imageBase64: z.string(),
  contentType: z.literal('image/jpeg'),
});
