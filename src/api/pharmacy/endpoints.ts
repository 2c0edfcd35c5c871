/*
 * Declares the inputs and answers of the two pharmacy chat endpoints, whose methods and paths are
 * in `apiPaths`.
 */
import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import type { EndpointDeclarations } from '../paths';
import { PharmacyChatResponse } from './schemas';

/**
 * Both are posts that take their input as query values. `disclaimer_accepted` may be left out;
 * `message` is required, though an empty text passes.
 */
export const pharmacyEndpoints = {
  getPharmacyChat: {
    description: 'Starts a chat session.',
    queries: { disclaimer_accepted: z.boolean().optional() },
    response: PharmacyChatResponse,
    errors: ApiErrorBody,
  },
  reportPharmacyProblem: {
    queries: { message: z.string() },
    response: z.object({ status: z.string() }),
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
