import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import { TRANSFORM_KINDS, type TransformKind } from '@/base/routes/faceTransforms';
import {
  AnalyzeRequestSchema,
  AnalyzeResponseSchema,
  CompareRequestSchema,
  CompareResponseSchema,
  ToBeGeneratorRequestSchema,
  ToBeGeneratorResponseSchema,
} from './analysisSchemas';
import { BabyGeneratorRequestSchema, BabyGeneratorResponseSchema } from './babySchemas';
import {
  AddFooterRequestSchema,
  AddFooterResponseSchema,
  CreditsStatusSchema,
  DoneResponseSchema,
  GetBabyResponseSchema,
  GetComparisonResponseSchema,
  GetHistoryResponseSchema,
  GetScanResponseSchema,
  GetSharedAnalysisResponseSchema,
  GetSharedComparisonResponseSchema,
  GetSharedRequestSchema,
  getTransformResponseSchema,
  HistoryItemTypeSchema,
  ShareRequestSchema,
  ShareResponseSchema,
} from './historySchemas';
import { readerOf, type scannerPaths } from './paths';
import { HairstyleListResponseSchema, transformEndpoints } from './transformSchemas';

const userId = z.string();

/** The field with the id of a stored transform is named after its kind, such as "petTwinId". */
const transformReader = (kind: TransformKind) => ({
  body: z.object({ userId }).catchall(z.string()),
  response: getTransformResponseSchema(kind),
});

export const scannerEndpoints = {
  analyze: { body: AnalyzeRequestSchema, response: AnalyzeResponseSchema },
  tobeGenerator: {
    description: 'A picture of the analysed face with well-kept skin.',
    body: ToBeGeneratorRequestSchema,
    response: ToBeGeneratorResponseSchema,
  },
  compare: { body: CompareRequestSchema, response: CompareResponseSchema },
  babyGenerator: { body: BabyGeneratorRequestSchema, response: BabyGeneratorResponseSchema },
  ...transformEndpoints,
  hairstyleList: { response: HairstyleListResponseSchema },

  checkCredits: {
    description: 'How many generations are left this month.',
    queries: { userId },
    response: CreditsStatusSchema,
  },
  addFooter: {
    description: "Adds the app's footer to a picture.",
    body: AddFooterRequestSchema,
    response: AddFooterResponseSchema,
  },
  share: {
    description: 'Creates a private link to a result.',
    body: ShareRequestSchema,
    response: ShareResponseSchema,
  },
  getShared: {
    description: 'The content of a shared link.',
    queries: GetSharedRequestSchema.shape,
    response: z.union([GetSharedComparisonResponseSchema, GetSharedAnalysisResponseSchema]),
  },

  getHistory: {
    queries: { userId, limit: z.number(), type: z.string() },
    response: GetHistoryResponseSchema,
  },
  getScan: { queries: { scanId: z.string() }, response: GetScanResponseSchema },
  getComparison: { queries: { comparisonId: z.string() }, response: GetComparisonResponseSchema },
  getBaby: { queries: { babyId: z.string() }, response: GetBabyResponseSchema },
  ...(Object.fromEntries(TRANSFORM_KINDS.map((kind) => [readerOf(kind), transformReader(kind)])) as Record<
    ReturnType<typeof readerOf>,
    ReturnType<typeof transformReader>
  >),

  deleteItem: {
    body: z.object({ userId, itemId: z.string(), itemType: HistoryItemTypeSchema }),
    response: DoneResponseSchema,
  },
  deleteAllHistory: { body: z.object({ userId }), response: DoneResponseSchema },
  sendSupportMessage: {
    body: z.object({ userId, message: z.string(), platform: z.string() }),
    response: DoneResponseSchema,
  },
} satisfies Declarations<typeof scannerPaths>;
