import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import { BranchesResponse } from '../branches/schemas';
import { FiltersResponse, packageFilters } from '../catalogue/filters';
import { ReviewsResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import { BrandBannersResponse, BrandInfoResponse, BrandResponse } from './schemas';

const id = z.number();

export const brandEndpoints = {
  getBrand: {
    params: { id },
    queries: { ...packageFilters, user_location: z.string().optional() },
    response: BrandResponse,
    errors: ApiErrorBody,
  },
  getBrandPackagesFilters: {
    params: { id },
    queries: packageFilters,
    response: FiltersResponse,
    errors: ApiErrorBody,
  },
  getBrandReviews: {
    description: 'Sorted by "usefulness" or "created_at".',
    params: { id },
    queries: {
      sort: z.string().optional(),
      selected_review_id: z.number().optional(),
      page: z.number().optional(),
      review_type: z.string().optional(),
    },
    response: ReviewsResponse,
    errors: ApiErrorBody,
  },
  getBrandInfo: { params: { id }, response: BrandInfoResponse, errors: ApiErrorBody },
  getBrandBanners: {
    params: { id },
    queries: { banner_type: z.string() },
    response: BrandBannersResponse,
    errors: ApiErrorBody,
  },
  getBrandBranches: {
    params: { id },
    queries: { user_location: z.string().optional(), page: z.number().optional() },
    response: BranchesResponse,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
