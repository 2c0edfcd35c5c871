import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { calorieTrackerApiEndpoints } from './endpoints';
import { calorieTrackerPaths } from './paths';

const createClient = (timeLimit: number) =>
  createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, calorieTrackerPaths, {
    timeLimit,
    loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).calorieTrackerApiEndpoints : undefined,
  });

/** Some windows can't be closed during a request, and on a phone requests have no time limit of their own. */
export const calorieTrackerApiClient = createClient(60_000);

/** Writing a report may take more than a minute. */
export const dietReportClient = createClient(150_000);

type Endpoints = typeof calorieTrackerApiEndpoints;

export type ListedMeal = EndpointAnswer<'getMeals', Endpoints>['meals'][number];
export type StoredMeal = EndpointAnswer<'getMeal', Endpoints>;
export type Recognition = EndpointAnswer<'analyzeMealPhoto', Endpoints>;
export type NewMeal = EndpointBody<'createMeal', Endpoints>;
export type DietReport = NonNullable<EndpointAnswer<'createHealthAnalysis', Endpoints>['report']>;
export type HealthAnalysisRequest = EndpointBody<'createHealthAnalysis', Endpoints>;
