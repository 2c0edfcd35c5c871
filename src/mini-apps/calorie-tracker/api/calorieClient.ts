import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { calorieEndpoints } from './endpoints';
import { caloriePaths } from './paths';

const createClient = (timeLimit: number) =>
  createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, caloriePaths, {
    timeLimit,
    loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).calorieEndpoints : undefined,
  });

/** Some windows can't be closed while they wait for an answer, and a phone alone would wait for ever. */
export const calorieClient = createClient(60_000);

/** A report may be a minute in the writing. */
export const reportClient = createClient(150_000);

type Endpoints = typeof calorieEndpoints;

export type ListedMeal = EndpointAnswer<'getMeals', Endpoints>['meals'][number];
export type StoredMeal = EndpointAnswer<'getMeal', Endpoints>;
export type Recognition = EndpointAnswer<'analyzeMealPhoto', Endpoints>;
export type NewMeal = EndpointBody<'createMeal', Endpoints>;
export type DietReport = NonNullable<EndpointAnswer<'createHealthAnalysis', Endpoints>['report']>;
export type DietQuestion = EndpointBody<'createHealthAnalysis', Endpoints>;
