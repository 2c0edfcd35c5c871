import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { airEndpoints } from './endpoints';
import { airPaths } from './paths';

/** In milliseconds: people watch a button that saves, and without a limit a phone would wait for ever. */
const TIME_LIMIT = 60_000;

export const airClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, airPaths, {
  timeLimit: TIME_LIMIT,
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).airEndpoints : undefined,
});

type Endpoints = typeof airEndpoints;

export type Reading = NonNullable<EndpointAnswer<'getNearestCity', Endpoints>['data']>;
export type Pollutants = NonNullable<Reading['pollutants']>;
type Forecast = NonNullable<Reading['forecast']>;
export type ForecastHour = NonNullable<Forecast['hourly']>[number];
export type ForecastDay = NonNullable<Forecast['daily']>[number];
export type StationsAnswer = EndpointAnswer<'getStations', Endpoints>;
export type ListedStation = NonNullable<StationsAnswer['data']>[number];
/** One that a map can draw. */
export type Station = ListedStation & Required<Pick<ListedStation, 'uid' | 'lat' | 'lon'>>;
export type ReportQuestion = EndpointBody<'writeReport', Endpoints>;

type AlertSettings = EndpointBody<'saveAlertSettings', Endpoints>['settings'];
export type Notifications = AlertSettings['notifications'];
export type Channels = AlertSettings['channels'];
export type AlertPlace = NonNullable<AlertSettings['location']>;
