/*
 * Merges the endpoint schemas of the separate API areas into one flat object, keyed by endpoint
 * name. Names must be unique across the areas: if two declare the same one, the later spread
 * silently replaces the earlier. `satisfies` checks the result against `ApiPaths`, so an endpoint
 * without schemas, or with other parameters than its path names, fails to compile, while each
 * schema keeps its exact type.
 */
import { branchEndpoints } from './branches/endpoints';
import { brandEndpoints } from './brands/endpoints';
import { cartEndpoints } from './cart/endpoints';
import { categoryEndpoints } from './categories/endpoints';
import { couponEndpoints } from './coupons/endpoints';
import type { Declarations } from './declaration';
import { highlightEndpoints } from './highlights/endpoints';
import { homeEndpoints } from './home/endpoints';
import { installmentEndpoints } from './installments/endpoints';
import { mappingEndpoints } from './mapping/endpoints';
import { orderEndpoints } from './orders/endpoints';
import { packageEndpoints } from './packages/endpoints';
import type { ApiPaths } from './paths';
import { pharmacyEndpoints } from './pharmacy/endpoints';
import { quizEndpoints } from './quiz/endpoints';
import { searchEndpoints } from './search/endpoints';
import { userEndpoints } from './users/endpoints';
import { walkInEndpoints } from './walkIn/endpoints';

/**
 * The schemas of all marketplace endpoints. Release builds use only their types. Development builds and the sandbox load them to
 * check requests and answers.
 */
export const applicationApiEndpoints = {
  ...branchEndpoints,
  ...brandEndpoints,
  ...cartEndpoints,
  ...categoryEndpoints,
  ...couponEndpoints,
  ...highlightEndpoints,
  ...homeEndpoints,
  ...installmentEndpoints,
  ...mappingEndpoints,
  ...orderEndpoints,
  ...packageEndpoints,
  ...pharmacyEndpoints,
  ...quizEndpoints,
  ...searchEndpoints,
  ...userEndpoints,
  ...walkInEndpoints,
} satisfies Declarations<ApiPaths>;

/**
 * Taken from the value, so it follows each added endpoint. Importing it with `import type` loads
 * no schemas at run time.
 */
export type ApplicationApiEndpoints = typeof applicationApiEndpoints;
