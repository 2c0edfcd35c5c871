import { z } from 'zod';
import { AnalyzeScanResultSchema, CompareResultSchema } from '../../api/analysisSchemas';
import { text } from '../../api/commonSchemas';
import { BabyHistoryItemSchema, TransformHistoryItemSchema } from '../../api/historySchemas';

const createdAt = z.unknown();

/** The database gives what it has. */
export const storedSchemas = {
  scan: AnalyzeScanResultSchema.extend({ imageUrl: text, createdAt }),
  comparison: CompareResultSchema.extend({ faceAUrl: text, faceBUrl: text, createdAt }),
  baby: BabyHistoryItemSchema.omit({ id: true }).extend({ createdAt }),
  transform: TransformHistoryItemSchema.omit({ id: true }).extend({ createdAt }),
};

export type Stored = { [Form in keyof typeof storedSchemas]: z.output<(typeof storedSchemas)[Form]> };
