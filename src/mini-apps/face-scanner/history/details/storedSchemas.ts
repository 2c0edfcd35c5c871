import { z } from 'zod';

/** The database gives what it has. What is missing there or damaged is left out, and the rest is shown. */
const maybe = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

const text = maybe(z.string());
const number = maybe(z.number());
const lines = maybe(z.array(z.string()));

const result = {
  overallScore: number,
  skinAge: maybe(z.object({ display: text })),
  highlights: lines,
  lowlights: lines,
};

const scan = z.object({
  ...result,
  imageUrl: text,
  summary: text,
  recommendations: maybe(z.object({ immediate: text, skincare: lines, lifestyle: lines })),
  attributes: maybe(z.record(z.string(), maybe(z.object({ score: z.number(), label: text, description: text })))),
  createdAt: z.unknown(),
});

const face = maybe(z.object(result));

const comparison = z.object({
  faceAUrl: text,
  faceBUrl: text,
  faceA: face,
  faceB: face,
  comparison: maybe(z.object({ summary: text })),
  breakdown: maybe(
    z.array(
      z.object({
        attribute: z.string(),
        scoreA: z.number(),
        scoreB: z.number(),
        winner: z.enum(['A', 'B', 'tie']),
        description: text,
      }),
    ),
  ),
  recommendations: maybe(z.object({ faceA: text, faceB: text })),
  conclusion: text,
  createdAt: z.unknown(),
});

const child = maybe(z.object({ signedUrl: text, imageUrl: text }));
const baby = z.object({ boy: child, girl: child, createdAt: z.unknown() });

const transform = z.object({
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
  createdAt: z.unknown(),
});

export const storedSchemas = { scan, comparison, baby, transform };

export type Stored = { [Form in keyof typeof storedSchemas]: z.output<(typeof storedSchemas)[Form]> };
