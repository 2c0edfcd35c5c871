/*
 * Declares, for each package and add-on endpoint, the values that go into its path and query
 * string and the schemas of its answer and its error. Entries are keyed by the aliases of
 * `apiPaths`, which holds their methods and paths, so the names under `params` have to match those
 * after the colons there: `getProductOptionInfo` needs both `package_id` and `id`. The field
 * schemas at the top are shared between entries, so changing one changes each endpoint that uses
 * it.
 */
import { z } from 'zod';
import { ApiErrorBody } from '../ApiErrorBody';
import { BranchesResponse } from '../branches/schemas';
import { ReviewsResponse } from '../catalogue/schemas';
import type { EndpointDeclarations } from '../paths';
import {
  DeleteRemovedProductOptionsResponseSchema,
  ProductOptionInfoResponseSchema,
  ProductOptionsResponseSchema,
  RemovedProductOptionsResponseSchema,
} from './addonSchemas';
import {
  AskQuestionResponse,
  FrequentlyAskedQuestionsResponse,
  ProductCartBranchesResponse,
  ProductCartRelatedResponse,
  ProductPreviewsResponse,
  RawProductResponse,
} from './schemas';

/**
 * A number, not text: 12 passes and "12" fails. An id read from a route has to be converted first.
 */
const id = z.number();
/**
 * Can be left out. The questions hook sends 1 first and then whatever `meta.next_page` names.
 */
const page = z.number().optional();
/**
 * Absent when the position is unknown or not wanted, as when `useProduct` runs with `isFromHere:
 * false`. `optional` admits undefined but not null.
 */
const user_location = z.string().optional();
/** Identifies a guest as the cart's owner. */
const device_id = z.string().optional();

/**
 * `satisfies` checks the entries against the alias table yet keeps their exact types. Reading and
 * deleting removed add-ons take the same `device_id` and `user_location`, so a guest's cart is
 * identified alike in both. `askQuestion` carries its text as a query value, and its hook posts an
 * undefined body.
 */
export const packageEndpoints = {
  getProduct: { params: { id }, queries: { user_location }, response: RawProductResponse, errors: ApiErrorBody },
  getProductReviews: {
    description: 'Sorted by "usefulness" or "created_at".',
    params: { id },
    queries: {
      sort: z.string().optional(),
      selected_review_id: z.number().optional(),
      review_type: z.string().optional(),
      page,
    },
    response: ReviewsResponse,
    errors: ApiErrorBody,
  },
  getProductPreviews: { params: { id }, response: ProductPreviewsResponse, errors: ApiErrorBody },
  getProductFrequentlyAskedQuestions: {
    params: { id },
    queries: { page },
    response: FrequentlyAskedQuestionsResponse,
    errors: ApiErrorBody,
  },
  askQuestion: {
    params: { id },
    queries: { text: z.string() },
    response: AskQuestionResponse,
    errors: ApiErrorBody,
  },
  getProductBranches: {
    params: { id },
    queries: { user_location, page },
    response: BranchesResponse,
    errors: ApiErrorBody,
  },
  getProductCartBranches: {
    params: { id },
    queries: { user_location },
    response: ProductCartBranchesResponse,
    errors: ApiErrorBody,
  },
  getProductCartRelatedProducts: {
    description: 'With an empty `cart_url`, only the package and branch count.',
    params: { id },
    queries: { cart_url: z.string(), location_id: z.number() },
    response: ProductCartRelatedResponse,
    errors: ApiErrorBody,
  },
  getProductOptions: { params: { id }, response: ProductOptionsResponseSchema, errors: ApiErrorBody },
  getProductOptionInfo: {
    description: "`id` is the add-on's.",
    params: { package_id: z.number(), id },
    response: ProductOptionInfoResponseSchema,
    errors: ApiErrorBody,
  },
  getRemovedProductOptions: {
    params: { cart_url: z.string() },
    queries: { device_id, user_location },
    response: RemovedProductOptionsResponseSchema,
    errors: ApiErrorBody,
  },
  deleteRemovedProductOptions: {
    params: { cart_url: z.string(), package_id: z.number() },
    queries: { device_id, user_location },
    response: DeleteRemovedProductOptionsResponseSchema,
    errors: ApiErrorBody,
  },
} satisfies EndpointDeclarations;
