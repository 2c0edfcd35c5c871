import { useQuery } from '@tanstack/react-query';
import { MINUTE } from '@/base/time/units';
import type { Position } from '@/platform/position/types';
import { areaOf } from '../areaOf';
import { type AirReading, airQualityApiClient, type ReportRequest } from './airQualityApiClient';

const AIR = 'air_quality';

/** Later, the data is loaded again when a page needs it, or when the app returns to the front: old readings would mislead. */
const freshFor = (minutes: number) => {
  const time = minutes * MINUTE;
  return { staleTime: time, gcTime: time, refetchOnWindowFocus: true };
};

/** Sends no request until `place` is known. Some places have no reading: theirs is empty. */
export const useAirReading = (place: Position | undefined) =>
  useQuery({
    queryKey: [AIR, 'air_visual', place && areaOf(place)],
    queryFn: async ({ client, queryKey, signal }) => {
      const { latitude = 0, longitude = 0 } = place ?? {};
      const answer = await airQualityApiClient.get('/airQualityTrackerAirVisualApi/nearest-city', {
        queries: { latitude, longitude },
        signal,
      });
      return answer?.data ?? client.getQueryData<AirReading>(queryKey) ?? {};
    },
    enabled: place !== undefined,
    ...freshFor(10),
  });

export type MapBounds = { NElat: number; NElon: number; SWlat: number; SWlon: number };

export const useStationsIn = (bounds: MapBounds) =>
  useQuery({
    queryKey: [AIR, 'places_by_map', bounds.NElat, bounds.NElon, bounds.SWlat, bounds.SWlon],
    queryFn: ({ signal }) =>
      airQualityApiClient.get('/airQualityTrackerAirVisualApi/places-by-map', { queries: bounds, signal }),
    ...freshFor(5),
  });

export const useStationDetails = (id: string | number, isShown: boolean) =>
  useQuery({
    queryKey: [AIR, 'station_details', id],
    queryFn: ({ signal }) =>
      airQualityApiClient.get('/airQualityTrackerAirVisualApi/station-details', { queries: { id }, signal }),
    enabled: isShown && id !== '',
    ...freshFor(10),
  });

/**
 * Writing a report takes some seconds, so it is cached for a while. Closing the page doesn't abort the request: the report is
 * there at the next opening.
 */
export const useAirReport = (request: Omit<ReportRequest, 'timestamp'>, isWanted: boolean) =>
  useQuery({
    queryKey: [AIR, 'ai_recommendations', request],
    queryFn: () =>
      airQualityApiClient.post('/airQualityTrackerAiAnalysis', { ...request, timestamp: new Date().toISOString() }),
    enabled: isWanted,
    staleTime: 15 * MINUTE,
    gcTime: 30 * MINUTE,
    retry: 2,
  });
