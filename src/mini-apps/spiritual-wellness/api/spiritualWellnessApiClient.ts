import { appHeaders } from '@/api/client/appHeaders';
import { createApiClient } from '@/api/client/createApiClient';
import { dropNulls } from '@/api/client/dropNulls';
import type { EndpointAnswer, EndpointBody, EndpointQueries } from '@/api/client/types';
import { getSessionToken } from '@/api/session/sessionSecret';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { spiritualWellnessApiEndpoints } from './endpoints';
import { spiritualWellnessPaths } from './paths';

/** Generating a reading takes half a minute. The user can't close the window that waits for it, so requests need a time limit. */
const TIME_LIMIT_MS = 120_000;

/** A missing text in `cardMeanings` becomes an empty one, as each text belongs to the card at the same index. */
const keepPlaces = (name: string, value: unknown) =>
  name === 'cardMeanings' && Array.isArray(value) ? value.map((text) => text ?? '') : dropNulls(name, value);

export const spiritualWellnessApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, spiritualWellnessPaths, {
  headers: appHeaders,
  timeLimit: TIME_LIMIT_MS,
  clean: keepPlaces,
  session: { getToken: getSessionToken },
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).spiritualWellnessApiEndpoints : undefined,
});

type Endpoints = typeof spiritualWellnessApiEndpoints;

export type ForecastType = EndpointQueries<'getForecasts', Endpoints>['type'];
export type Forecasts = NonNullable<EndpointAnswer<'getForecasts', Endpoints>['forecasts']>;
export type SpreadType = EndpointBody<'generateTarotReading', Endpoints>['spreadType'];
type TarotAnswer = EndpointAnswer<'generateTarotReading', Endpoints>;
export type TarotReadingResponse = TarotAnswer & Required<Pick<TarotAnswer, 'spreadType' | 'cards'>>;
export type TarotCard = TarotReadingResponse['cards'][number];
export type BirthData = EndpointBody<'generatePersonalReading', Endpoints>['birthData'];
export type PersonalReadingResponse = EndpointAnswer<'generatePersonalReading', Endpoints>;
export type PersonalReport = NonNullable<PersonalReadingResponse['report']>;
