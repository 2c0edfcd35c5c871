import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { babyCryAnalyzerApiEndpoints } from './endpoints';
import { babyCryAnalyzerPaths } from './paths';

export const babyCryAnalyzerApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, babyCryAnalyzerPaths, {
  // Nobody can close the window in which an analysis is waited for.
  timeLimit: 120_000,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).babyCryAnalyzerApiEndpoints : undefined,
});

export type AnalysisResult = NonNullable<
  EndpointAnswer<'analyzeBabyCry', typeof babyCryAnalyzerApiEndpoints>['result']
>;
