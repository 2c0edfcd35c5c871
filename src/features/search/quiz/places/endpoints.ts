import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { googlePlacesPaths } from './paths';

/** The outcome of the request: "OK", "ZERO_RESULTS" or the reason why it was refused. */
const outcome = { status: z.string(), error_message: z.string().optional() };

const Position = z.object({ lat: z.number(), lng: z.number() });

export const googlePlacesApiEndpoints = {
  getPlacesAutocomplete: {
    description: 'The places that match a text, the most likely first.',
    queries: { input: z.string().min(1), components: z.string().optional() },
    response: z.object({
      ...outcome,
      predictions: z.array(z.object({ description: z.string(), place_id: z.string() })).optional(),
    }),
  },
  getPlaceDetails: {
    description: 'The properties of a place that `fields` names.',
    queries: { fields: z.string(), place_id: z.string() },
    response: z.object({
      ...outcome,
      result: z.object({ geometry: z.object({ location: Position }), name: z.string().optional() }).optional(),
    }),
  },
} satisfies Declarations<typeof googlePlacesPaths>;
