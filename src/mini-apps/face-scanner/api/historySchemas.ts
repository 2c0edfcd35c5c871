import { z } from 'zod';
import { TRANSFORM_KINDS, type TransformKind } from '@/base/routes/faceTransforms';
import { AnalyzeScanResultSchema, CompareResultSchema } from './analysisSchemas';
import {
  AttributeScoreSchema,
  ComparisonSummarySchema,
  FaceResultSchema,
  flag,
  listOf,
  maybe,
  number,
  SkinAgeSchema,
  text,
} from './commonSchemas';
import { FooterFeatureTypeSchema, storedTransforms } from './transformSchemas';

/** Schemas for credits, for the user's history, and for what can be done with a result. */

export const CreditsStatusSchema = z.object({
  success: flag,
  isTestUser: flag,
  /** The credits that are left this month. */
  credits: number,
  maxCredits: number,
  /** "2026-03". */
  currentMonth: text,
  canGenerate: flag,
});

export const HistoryItemTypeSchema = z.enum(['scan', 'comparison', 'baby', ...TRANSFORM_KINDS]);

const stored = {
  id: z.string(),
  /** An ISO 8601 text, or the database's own timestamp format. */
  createdAt: maybe(z.union([z.string(), z.object({ _seconds: z.number(), _nanoseconds: z.number().optional() })])),
};

export const ScanHistoryItemSchema = z.object({
  ...stored,
  overallScore: number,
  skinAge: maybe(SkinAgeSchema),
  imageUrl: text,
});

export const ComparisonHistoryItemSchema = z.object({
  ...stored,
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
  boy: child,
  girl: child,
});

export const TransformHistoryItemSchema = z.object({
  ...stored,
  originalUrl: text,
  madeUrl: text,
  /** The option that the user chose, as the service stored it. */
  choice: maybe(z.union([z.string(), z.number()])),
});

/** Renames the picture and the chosen option, as the service has different names for them in each kind of transform. */
const transformAs = <Schema extends z.ZodType>(kind: TransformKind, schema: Schema) => {
  const { picture, choice } = storedTransforms[kind];
  const rename = (item: unknown) => {
    const { [picture]: madeUrl, [choice]: chosen, ...rest } = Object(item);
    return item && { ...rest, madeUrl, choice: chosen };
  };
  return z.preprocess(rename, schema);
};

export const HistoryDataSchema = z
  .looseObject({
    scans: listOf(ScanHistoryItemSchema),
    comparisons: listOf(ComparisonHistoryItemSchema),
    babies: listOf(BabyHistoryItemSchema),
  })
  .transform(({ scans, comparisons, babies, ...lists }) => ({
    scans,
    comparisons,
    babies,
    transforms: TRANSFORM_KINDS.map((kind) => ({
      kind,
      items: listOf(transformAs(kind, TransformHistoryItemSchema)).parse(lists[storedTransforms[kind].list]) ?? [],
    })),
  }));

/** For a new user the service may return anything, such as an empty list. */
export const GetHistoryResponseSchema = z.object({ success: flag, data: maybe(HistoryDataSchema) }).catch({});

const itemOf = <Schema extends z.ZodType>(data: Schema) => z.object({ success: flag, data });

const { createdAt } = stored;

/** Old results may have attributes that `SkinAttributesSchema` no longer names. */
const attributes = maybe(z.record(z.string(), maybe(AttributeScoreSchema)));

/** The answers with all details of one result. */
export const GetScanResponseSchema = itemOf(AnalyzeScanResultSchema.extend({ imageUrl: text, createdAt, attributes }));
export const GetComparisonResponseSchema = itemOf(
  CompareResultSchema.extend({ faceAUrl: text, faceBUrl: text, createdAt }),
);
export const GetBabyResponseSchema = itemOf(BabyHistoryItemSchema.omit({ id: true }));
export const getTransformResponseSchema = (kind: TransformKind) =>
  itemOf(transformAs(kind, TransformHistoryItemSchema.omit({ id: true })));

/** The answer to a deletion or a message. */
export const DoneResponseSchema = z.object({ success: z.boolean() });

const ShareTypeSchema = z.enum(['analysis', 'comparison']);
export const ShareRequestSchema = z.object({ type: ShareTypeSchema, id: z.string(), userId: z.string().optional() });
export const ShareResponseSchema = z.object({
  success: z.boolean(),
  shareUrl: z.string(),
});

export const GetSharedRequestSchema = z.object({ type: ShareTypeSchema, id: z.string() });

const shared = { success: z.boolean(), action: maybe(z.literal('getShared')) };

const SharedAnalysisDataSchema = AnalyzeScanResultSchema.extend({ createdAt: text });
export const GetSharedAnalysisResponseSchema = z.object({
  ...shared,
  data: SharedAnalysisDataSchema,
  imageUrl: text,
});

const SharedComparisonDataSchema = CompareResultSchema.extend({
  disclaimer: text,
  createdAt: text,
});
export const GetSharedComparisonResponseSchema = z.object({
  ...shared,
  data: SharedComparisonDataSchema,
  images: z.object({ faceA: text, faceB: text }),
});

/** The picture is given by its address or as Base64. */
export const AddFooterRequestSchema = z.object({
  imageUrl: z.string().optional(),
  imageBase64: z.string().optional(),
  featureType: FooterFeatureTypeSchema,
});
export const AddFooterResponseSchema = z.object({ success: z.boolean(), imageBase64: z.string() });
