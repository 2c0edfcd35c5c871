import { z } from 'zod';
import { eachTransform } from '@/base/routes/faceTransforms';
import { AnalyzeScanResultSchema, CompareResultSchema } from '../../api/analysisSchemas';
import { text } from '../../api/commonSchemas';
import { BabyHistoryItemSchema, TransformHistoryItemSchema, transformAs } from '../../api/historySchemas';
import type { HistoryItemType } from '../../api/types';

const createdAt = z.unknown();

const transform = TransformHistoryItemSchema.omit({ id: true }).extend({ createdAt });

/** The database gives what it has. */
export const storedSchemas = {
  scan: AnalyzeScanResultSchema.extend({ imageUrl: text, createdAt }),
  comparison: CompareResultSchema.extend({ faceAUrl: text, faceBUrl: text, createdAt }),
  baby: BabyHistoryItemSchema.omit({ id: true }).extend({ createdAt }),
  ...eachTransform((kind) => transformAs(kind, transform)),
};

export type Stored = { [Kind in HistoryItemType]: z.output<(typeof storedSchemas)[Kind]> };
