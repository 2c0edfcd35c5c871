/*
 * Describes the bodies and answers of the salon service as zod schemas, under the same endpoint
 * names as `salonPaths`. `salonClient` imports them only in development. Price range and search
 * share the fields of `serviceQuery`, and each adds its own.
 */
import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { salonPaths } from './paths';

const position = z.object({ latitude: z.number(), longitude: z.number() });
/** The service sends some numbers as text. */
const amount = z.union([z.number(), z.string()]).optional();

/**
 * A plain object rather than a schema, so that it can be spread into both bodies. `duration` is
 * `null` for services that have no durations to choose from.
 */
const serviceQuery = { service: z.string(), duration: z.number().nullable(), location: position, radius: z.number() };

/** The names of its fields vary: see `normalizeDeal`. */
const SentDealSchema = z.record(z.string(), z.unknown());

/**
 * `satisfies` checks the declarations against `salonPaths` and still keeps the exact type of each
 * schema.
 */
export const salonEndpoints = {
  getPriceRange: {
    description: 'The price range of a service near a place.',
    body: z.object({ ...serviceQuery, location: position.extend({ name: z.string().optional() }) }),
    response: z.object({ priceRange: z.object({ min: amount, max: amount, average: amount }).optional() }),
  },
  searchDeals: {
    description: 'The deal that fits best, except for salons that were already shown.',
    body: z.object({ ...serviceQuery, maxPrice: z.number(), excludedIds: z.array(z.union([z.string(), z.number()])) }),
    response: z.object({ deal: SentDealSchema.optional() }),
  },
  logInteraction: {
    body: z.object({
      action: z.enum(['deal_found', 'checkout_attempted']),
      timestamp: z.string(),
      data: z.record(z.string(), z.unknown()),
      sessionId: z.string(),
    }),
    response: z.unknown(),
  },
} satisfies Declarations<typeof salonPaths>;
