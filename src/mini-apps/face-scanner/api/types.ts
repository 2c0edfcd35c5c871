import type { z } from 'zod';
import type { EndpointAnswer, EndpointBody, EndpointQueries } from '@/api/client/types';
import type { TransformKind } from '@/base/routes/faceTransforms';
import type { AnalyzeScanResultSchema, CompareResultSchema } from './analysisSchemas';
import type { AttributeScoreSchema, FaceResultSchema, SkinAttributesSchema } from './commonSchemas';
import type { scannerEndpoints } from './endpoints';
import type {
  BabyHistoryItemSchema,
  ComparisonHistoryItemSchema,
  HistoryDataSchema,
  HistoryItemTypeSchema,
  ScanHistoryItemSchema,
  TransformHistoryItemSchema,
} from './historySchemas';
import type { scannerPaths } from './paths';
import type { FooterFeatureTypeSchema, PassportPhotoSpecsSchema } from './transformSchemas';

/** The types of the scanner's requests and answers. Importing them doesn't load the schema library. */

type ScannerAction = keyof typeof scannerPaths;
export type ScannerRequest<Action extends ScannerAction> = EndpointBody<Action, typeof scannerEndpoints>;
/** The query parameters of an action that only reads. */
export type ScannerQueries<Action extends ScannerAction> = EndpointQueries<Action, typeof scannerEndpoints>;
export type ScannerAnswer<Action extends ScannerAction> = EndpointAnswer<Action, typeof scannerEndpoints>;

/** The photo to transform, and the id of its user. */
export type Face = { userId: string; faceImage: string };
export type TransformOptions<Kind extends TransformKind> = Omit<ScannerRequest<Kind>, keyof Face>;

export type AnalyzeScanResult = z.output<typeof AnalyzeScanResultSchema>;
export type SkinAttribute = keyof z.output<typeof SkinAttributesSchema>;
export type AttributeScore = z.output<typeof AttributeScoreSchema>;
export type CompareResult = z.output<typeof CompareResultSchema>;
export type FaceResult = z.output<typeof FaceResultSchema>;
export type { TransformResult } from './transformSchemas';
export type PassportPhotoSpecs = z.output<typeof PassportPhotoSpecsSchema>;

export type FooterFeatureType = z.output<typeof FooterFeatureTypeSchema>;

/** The kinds of results in the history: scans, comparisons, baby predictions and the nine transforms. */
export type HistoryItemType = z.output<typeof HistoryItemTypeSchema>;

export type HistoryData = z.output<typeof HistoryDataSchema>;
export type ScanHistoryItem = z.output<typeof ScanHistoryItemSchema>;
export type ComparisonHistoryItem = z.output<typeof ComparisonHistoryItemSchema>;
export type BabyHistoryItem = z.output<typeof BabyHistoryItemSchema>;
export type TransformHistoryItem = z.output<typeof TransformHistoryItemSchema>;
/** The time at which a result was stored, in either of the service's formats. */
export type StoredTime = ScanHistoryItem['createdAt'];
