/*
 * Declares the parameters and answers of the endpoints for campaign pages and their sections. Each
 * takes a numeric `id` in its path.
 */
import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import { ProductsBrandResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import { HighlightsResponse, SectionFullInfoResponse } from './schemas';

const id = z.number();

/**
 * `getSectionFullInfo` may answer null, so its callers must handle that as well as a missing text.
 */
export const highlightEndpoints = {
  getHighlights: { params: { id }, response: HighlightsResponse, errors: ApiErrorBody },
  getSectionPackages: {
    params: { id },
    queries: {
      page: z.number().optional(),
      direction: z.string().optional(),
      user_location: z.string().optional(),
    },
    response: ProductsBrandResponse,
    errors: ApiErrorBody,
  },
  getSectionFullInfo: { params: { id }, response: SectionFullInfoResponse, errors: ApiErrorBody },
} satisfies EndpointDeclarations;
