import { z } from 'zod';
import { AnalyzeScanResultSchema, CompareResultSchema } from './analysisSchemas';
import { ComparisonSummarySchema, FaceResultSchema, listOf, maybe, number, SkinAgeSchema, text } from './commonSchemas';

/** What the scanner keeps of a person, and what can be done with it. */

const flag = maybe(z.boolean());

export const CreditsStatusSchema = z.object({
  success: z.boolean(),
  userId: text,
  isTestUser: flag,
  /** Left this month. */
  credits: number,
  maxCredits: number,
  /** "2026-03". */
  currentMonth: text,
  totalCreditsUsed: number,
  totalGenerations: number,
  lastGenerationAt: text,
  isNewUser: flag,
  canGenerate: flag,
  babyGeneratorUnlocked: flag,
  message: text,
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

const stored = {
  id: z.string(),
  /** An ISO 8601 text, or the database's own form. */
  createdAt: maybe(z.union([z.string(), z.object({ _seconds: z.number(), _nanoseconds: z.number().optional() })])),
};

export const ScanHistoryItemSchema = z.object({
  ...stored,
  type: maybe(z.literal('scan')),
  overallScore: number,
  skinAge: maybe(SkinAgeSchema),
  imageUrl: text,
});

export const ComparisonHistoryItemSchema = z.object({
  ...stored,
  type: maybe(z.literal('comparison')),
  winner: ComparisonSummarySchema.shape.winner,
  faceAUrl: text,
  faceBUrl: text,
  faceA: maybe(FaceResultSchema),
  faceB: maybe(FaceResultSchema),
  comparison: maybe(ComparisonSummarySchema),
});

const child = maybe(z.object({ signedUrl: text, imageUrl: text }));

export const BabyHistoryItemSchema = z.object({
  ...stored,
  type: maybe(z.literal('baby')),
  boy: child,
  girl: child,
});

/** All nine transforms: each has its own names for the picture and the option. */
export const TransformHistoryItemSchema = z.object({
  ...stored,
  originalUrl: text,
  futureUrl: text,
  swappedUrl: text,
  petUrl: text,
  kpopUrl: text,
  passportUrl: text,
  animeUrl: text,
  eraUrl: text,
  bridalUrl: text,
  styledUrl: text,
  targetAge: number,
  targetGender: maybe(z.enum(['male', 'female'])),
  petType: text,
  gender: text,
  backgroundType: text,
  animeStyle: text,
  era: text,
  bridalStyle: text,
  styleName: text,
});

const transforms = listOf(TransformHistoryItemSchema);

export const HistoryDataSchema = z.object({
  items: maybe(z.array(z.unknown())),
  scans: listOf(ScanHistoryItemSchema),
  comparisons: listOf(ComparisonHistoryItemSchema),
  babies: listOf(BabyHistoryItemSchema),
  futureSelf: transforms,
  genderSwap: transforms,
  petTwin: transforms,
  kpopTransform: transforms,
  passportPhotos: transforms,
  animeTransform: transforms,
  thaiEraTransform: transforms,
  bridalTransform: transforms,
  hairstyles: transforms,
  counts: maybe(z.object({ scans: number, comparisons: number, babies: number, total: number })),
});

export const GetHistoryResponseSchema = z.object({ success: z.boolean(), data: HistoryDataSchema });

/** A stored result comes as the database has it: whoever reads it expects any of its fields to be missing. */
export const GetItemResponseSchema = z.object({ success: z.boolean(), data: z.unknown().optional() });

export const DeleteItemResponseSchema = z.object({
  success: z.boolean(),
  deleted: flag,
  message: text,
});
export const DeleteAllHistoryResponseSchema = z.object({ success: z.boolean(), message: text });
export const SendSupportMessageResponseSchema = z.object({ success: z.boolean(), message: text });

export const ShareTypeSchema = z.enum(['analysis', 'comparison']);
export const ShareRequestSchema = z.object({ type: ShareTypeSchema, id: z.string(), userId: z.string().optional() });
export const ShareResponseSchema = z.object({
  success: z.boolean(),
  action: maybe(z.literal('share')),
  shareId: text,
  shareUrl: z.string(),
  expiresAt: text,
});

export const GetSharedRequestSchema = z.object({ type: ShareTypeSchema, id: z.string() });

const shared = { success: z.boolean(), action: maybe(z.literal('getShared')) };

export const SharedAnalysisDataSchema = AnalyzeScanResultSchema.extend({ createdAt: text });
export const GetSharedAnalysisResponseSchema = z.object({
  ...shared,
  data: SharedAnalysisDataSchema,
  imageUrl: text,
});

export const SharedComparisonDataSchema = CompareResultSchema.extend({
  disclaimer: text,
  createdAt: text,
});
export const GetSharedComparisonResponseSchema = z.object({
  ...shared,
  data: SharedComparisonDataSchema,
  images: z.object({ faceA: text, faceB: text }),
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
  contentType: maybe(z.literal('image/jpeg')),
});
