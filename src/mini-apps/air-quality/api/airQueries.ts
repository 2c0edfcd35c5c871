import { useQuery } from '@tanstack/react-query';
import type { Position } from '@/platform/position/types';
import { airClient, type ReportQuestion } from './airClient';

const MINUTE = 60_000;
const AIR = 'air_quality';

/** Nobody is told last night's air, however long the page lies open. */
const freshFor = (minutes: number) => {
  const time = minutes * MINUTE;
  return { staleTime: time, gcTime: time, refetchInterval: time };
};

/** The air at a place. Nothing is asked before it is known which place. */
export const useReading = (place: Position | undefined) =>
  useQuery({
    queryKey: [AIR, 'air_visual', place?.latitude, place?.longitude],
    queryFn: ({ signal }) => {
      const { latitude = 0, longitude = 0 } = place ?? {};
      return airClient.get('/airQualityTrackerAirVisualApi/nearest-city', { queries: { latitude, longitude }, signal });
    },
    enabled: place !== undefined,
    ...freshFor(10),
  });

export type MapBox = { NElat: number; NElon: number; SWlat: number; SWlon: number };

export const useStationsIn = (box: MapBox) =>
  useQuery({
    queryKey: [AIR, 'places_by_map', box.NElat, box.NElon, box.SWlat, box.SWlon],
    queryFn: ({ signal }) => airClient.get('/airQualityTrackerAirVisualApi/places-by-map', { queries: box, signal }),
    ...freshFor(5),
  });

export const useStationDetails = (id: string | number) =>
  useQuery({
    queryKey: [AIR, 'station_details', id],
    queryFn: ({ signal }) =>
      airClient.get('/airQualityTrackerAirVisualApi/station-details', { queries: { id }, signal }),
    enabled: id !== '',
    ...freshFor(10),
  });

/**
 * Takes the assistant some seconds, so the same air is never written about twice in a row. It is written to its end when
 * the page closes meanwhile, and is there at the next look.
 */
export const useAirReport = (question: Omit<ReportQuestion, 'timestamp'>, isWanted: boolean) =>
  useQuery({
    queryKey: [AIR, 'ai_recommendations', question],
    queryFn: () => airClient.post('/airQualityTrackerAiAnalysis', { ...question, timestamp: new Date().toISOString() }),
    enabled: isWanted,
    staleTime: 15 * MINUTE,
    gcTime: 30 * MINUTE,
    retry: 2,
  });
