import { useEffect, useRef, useState } from 'react';
import type { Region } from '@/platform/map/types';
import type { StationsAnswer } from '../api/airQualityApiClient';
import { useStationsIn } from '../api/airQueries';
import { boundsAround, mergeStations, type Stations, sortWorstFirst } from './stations';

/** A new area is searched once the map has stood still for this time. */
const SEARCH_DELAY_MS = 1000;

/** Collects the stations around the first region, and around each region that the map is moved to. */
export const useStations = (start: Region) => {
  const [box, setBox] = useState(() => boundsAround(start));
  const { data, isLoading } = useStationsIn(box);
  const [found, setFound] = useState<{ stations: Stations; answer?: StationsAnswer }>({ stations: new Map() });
  if (data && data !== found.answer) setFound({ stations: mergeStations(found.stations, data), answer: data });

  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(waiting.current), []);

  const searchAt = (region: Region) => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => setBox(boundsAround(region)), SEARCH_DELAY_MS);
  };
  return { stations: sortWorstFirst(found.stations), isLoading, searchAt };
};
