import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import { FiltersResponse, listingFilters, packageFilters } from '../catalogue/filters';
import { ProductsBrandResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import { BranchesResponse, BranchResponse } from './schemas';

export const branchEndpoints = {
  getBranch: {
    params: { id: z.number() },
    queries: { ...listingFilters, user_location: z.string().optional() },
    response: BranchResponse,
    errors: ApiErrorBody,
  },
  getBranchPackagesFilters: {
    params: { id: z.number() },
    queries: { ...packageFilters, q: z.string().optional() },
    response: FiltersResponse,
    errors: ApiErrorBody,
  },
  getBranchPackages: {
    params: { id: z.number() },
    queries: {
      ...packageFilters,
      page: z.number().optional(),
      q: z.string().optional(),
      user_location: z.string().optional(),
    },
    response: ProductsBrandResponse,
    errors: ApiErrorBody,
  },
  getOfflineDiscountBranch: {
    description: 'Branches that give a discount on a bill paid there.',
    queries: {
      page: z.number().optional(),
      viewport_coordinates: z.string().optional(),
      user_location: z.string().optional(),
    },
    response: BranchesResponse,
  },
} satisfies EndpointDeclarations;
