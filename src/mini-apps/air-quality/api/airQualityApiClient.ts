import { createApiClient } from '@/api/client/createApiClient';
import type { EndpointAnswer, EndpointBody } from '@/api/client/types';
import { GOOGLE_CLOUD_FUNCTIONS_BASE_URL } from '@/base/config';
import type { airQualityApiEndpoints } from './endpoints';
import { airQualityPaths } from './paths';

export const airQualityApiClient = createApiClient(GOOGLE_CLOUD_FUNCTIONS_BASE_URL, airQualityPaths, {
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).airQualityApiEndpoints : undefined,
});

type Endpoints = typeof airQualityApiEndpoints;

export type AirReading = NonNullable<EndpointAnswer<'getAirVisualNearestCity', Endpoints>['data']>;
export type Pollutants = NonNullable<AirReading['pollutants']>;
type Forecast = NonNullable<AirReading['forecast']>;
export type ForecastHour = NonNullable<Forecast['hourly']>[number];
export type ForecastDay = NonNullable<Forecast['daily']>[number];
export type StationsAnswer = EndpointAnswer<'getPlacesByMap', Endpoints>;
export type ListedStation = NonNullable<StationsAnswer['data']>[number];
/** A station that can be drawn on the map. */
export type Station = ListedStation & Required<Pick<ListedStation, 'uid' | 'lat' | 'lon'>>;
export type ReportRequest = EndpointBody<'getAIRecommendations', Endpoints>;

type AlertSettings = EndpointBody<'saveAlertSettings', Endpoints>['settings'];
export type NotificationSettings = AlertSettings['notifications'];
export type ChannelSettings = AlertSettings['channels'];
export type AlertPlace = NonNullable<AlertSettings['location']>;
