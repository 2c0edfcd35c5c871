import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { periodTrackerEndpoints } from './endpoints';
import { periodTrackerPaths } from './paths';

/** Whoever knows a person's id can read their records: no address of a request may be written down anywhere. */
export const periodTrackerApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, periodTrackerPaths, {
  // A report on a photo takes a minute; without an end, a phone alone would wait for ever.
  timeLimit: 150_000,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).periodTrackerEndpoints : undefined,
});

type Endpoints = typeof periodTrackerEndpoints;

/** What each endpoint answers and takes: `PeriodAnswer<'analyzeDischarge'>`. */
export type PeriodAnswer<Alias extends keyof Endpoints> = EndpointAnswer<Alias, Endpoints>;
export type PeriodBody<Alias extends keyof Endpoints> = EndpointBody<Alias, Endpoints>;
