import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { babyCryAnalyzerApiEndpoints } from './endpoints';
import { babyCryAnalyzerPaths } from './paths';

export const babyCryAnalyzerApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, babyCryAnalyzerPaths, {
  // In milliseconds. The user can't close the window that waits for an analysis, so it must end by itself.
  timeLimit: 120_000,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).babyCryAnalyzerApiEndpoints : undefined,
});

export type AnalysisResult = NonNullable<
  EndpointAnswer<'analyzeBabyCry', typeof babyCryAnalyzerApiEndpoints>['result']
>;
