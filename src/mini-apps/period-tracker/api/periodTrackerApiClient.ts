import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { periodTrackerEndpoints } from './endpoints';
import { periodTrackerPaths } from './paths';

/** The id in the addresses is all that is needed to read a user's records: never log an address. */
export const periodTrackerApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, periodTrackerPaths, {
  // A report on a photo takes about a minute.
  timeLimit: 150_000,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).periodTrackerEndpoints : undefined,
});

type Endpoints = typeof periodTrackerEndpoints;

/** The types of an endpoint's answer and body: `PeriodAnswer<'analyzeDischarge'>`. */
export type PeriodAnswer<Alias extends keyof Endpoints> = EndpointAnswer<Alias, Endpoints>;
export type PeriodBody<Alias extends keyof Endpoints> = EndpointBody<Alias, Endpoints>;
