import { branchEndpoints } from './branches/endpoints';
import type { EndpointDeclarations } from './declaration';

/**
 * What every marketplace endpoint takes and answers. The app uses it for types only; development builds load it to
 * check requests and answers, and the sandbox serves by it.
 */
export const applicationApiEndpoints = {
  ...branchEndpoints,
} satisfies EndpointDeclarations;

export type ApplicationApiEndpoints = typeof applicationApiEndpoints;
