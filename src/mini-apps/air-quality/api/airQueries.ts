import { useQuery } from '@tanstack/react-query';
import { requireValue } from '@/api/client/writeOnce';
import { MINUTE } from '@/base/time/units';
import type { Position } from '@/platform/position/types';
import { areaOf } from '../areaOf';
import { airQualityApiClient, type ReportRequest } from './airQualityApiClient';

const AIR = 'air_quality';

/**
 * Refreshes data while the page is open, also when the app returns to the front, as timers stop meanwhile. Drops it from the cache
 * soon after: old readings would mislead.
 */
const refetchEvery = (minutes: number) => {
  const time = minutes * MINUTE;
  return { staleTime: time, gcTime: time, refetchInterval: time, refetchOnWindowFocus: true };
};

/** Sends no request until `place` is known. */
export const useAirReading = (place: Position | undefined) =>
  useQuery({
    queryKey: [AIR, 'air_visual', place && areaOf(place)],
    queryFn: async ({ signal }) => {
      const { latitude = 0, longitude = 0 } = place ?? {};
      const answer = await airQualityApiClient.get('/airQualityTrackerAirVisualApi/nearest-city', {
        queries: { latitude, longitude },
        signal,
      });
      return requireValue(answer?.data);
    },
    enabled: place !== undefined,
    ...refetchEvery(10),
  });

export type MapBounds = { NElat: number; NElon: number; SWlat: number; SWlon: number };

export const useStationsIn = (bounds: MapBounds) =>
  useQuery({
    queryKey: [AIR, 'places_by_map', bounds.NElat, bounds.NElon, bounds.SWlat, bounds.SWlon],
    queryFn: ({ signal }) =>
      airQualityApiClient.get('/airQualityTrackerAirVisualApi/places-by-map', { queries: bounds, signal }),
    ...refetchEvery(5),
  });

export const useStationDetails = (id: string | number) =>
  useQuery({
    queryKey: [AIR, 'station_details', id],
    queryFn: ({ signal }) =>
      airQualityApiClient.get('/airQualityTrackerAirVisualApi/station-details', { queries: { id }, signal }),
    enabled: id !== '',
    ...refetchEvery(10),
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
