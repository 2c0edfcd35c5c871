import { z } from 'zod';
import { flag, maybe, text } from './commonSchemas';

export const BabyGeneratorRequestSchema = z.object({
  userId: z.string(),
  faceABase64: z.string(),
  faceBBase64: z.string(),
  comparisonId: z.string().optional(),
});

const child = maybe(z.object({ imageBase64: text, success: flag }));

/** The pictures of a boy and a girl. Either of them may have failed. */
export const BabyGeneratorResponseSchema = z.object({
  success: flag,
  result: z.object({ boy: child, girl: child }).catch({}),
  disclaimer: text,
});
