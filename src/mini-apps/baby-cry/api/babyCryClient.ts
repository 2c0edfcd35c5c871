import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { babyCryEndpoints } from './endpoints';
import { babyCryPaths } from './paths';

export const babyCryClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, babyCryPaths, {
  // Nobody can close the window in which an analysis is waited for.
  timeLimit: 120_000,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).babyCryEndpoints : undefined,
});

export type AnalysisResult = NonNullable<EndpointAnswer<'analyzeBabyCry', typeof babyCryEndpoints>['result']>;
