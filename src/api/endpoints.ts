import { branchEndpoints } from './branches/endpoints';
import { brandEndpoints } from './brands/endpoints';
import { categoryEndpoints } from './categories/endpoints';
import type { EndpointDeclarations } from './declaration';
import { highlightEndpoints } from './highlights/endpoints';
import { homeEndpoints } from './home/endpoints';
import { installmentEndpoints } from './installments/endpoints';
import { packageEndpoints } from './packages/endpoints';
import { pharmacyEndpoints } from './pharmacy/endpoints';
import { quizEndpoints } from './quiz/endpoints';
import { searchEndpoints } from './search/endpoints';

/**
 * What every marketplace endpoint takes and answers. The app uses it for types only; development builds load it to
 * check requests and answers, and the sandbox serves by it.
 */
export const applicationApiEndpoints = {
  ...branchEndpoints,
  ...brandEndpoints,
  ...categoryEndpoints,
  ...highlightEndpoints,
  ...homeEndpoints,
  ...installmentEndpoints,
  ...packageEndpoints,
  ...pharmacyEndpoints,
  ...quizEndpoints,
  ...searchEndpoints,
} satisfies EndpointDeclarations;

export type ApplicationApiEndpoints = typeof applicationApiEndpoints;
