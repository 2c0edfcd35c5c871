import type { Region } from '@/platform/map/types';
import type { ListedStation, Station, StationsAnswer } from '../api/airQualityApiClient';
import type { MapBounds } from '../api/airQueries';

/** Undefined for a station that measures nothing at the moment. */
export const parseAqi = (aqi: Station['aqi'] | undefined) => {
  const number = typeof aqi === 'string' ? Number.parseInt(aqi, 10) : aqi;
  return number === undefined || Number.isNaN(number) ? undefined : number;
};

export const formatAqi = (aqi: Station['aqi'] | undefined) => (parseAqi(aqi) === undefined ? '?' : String(aqi));

export type Stations = ReadonlyMap<string, Station>;

/** A map can't draw what stands nowhere. */
const hasPlace = (station: ListedStation): station is Station =>
  station.uid !== undefined && Number.isFinite(station.lat) && Number.isFinite(station.lon);

/** What was found stays on the map when the next part of it is searched; the newer record of a station counts. */
export const mergeStations = (known: Stations, answer: StationsAnswer): Stations => {
  if (answer.status !== 'ok' || !answer.data) return known;
  return new Map([...known, ...answer.data.filter(hasPlace).map((station) => [String(station.uid), station] as const)]);
};

/** The worst air first. */
export const sortWorstFirst = (stations: Stations) =>
  [...stations.values()].sort((a, b) => (parseAqi(b.aqi) ?? -1) - (parseAqi(a.aqi) ?? -1));

/** Degrees to each side. */
const FARTHEST = 2;

/** The part of the earth to search: twice as far as one sees, within reason. */
export const boundsAround = ({ latitude, longitude, latitudeDelta }: Omit<Region, 'longitudeDelta'>): MapBounds => {
  const reach = Math.min(2 * latitudeDelta, FARTHEST);
  return {
    NElat: latitude + reach,
    NElon: longitude + reach,
    SWlat: latitude - reach,
    SWlon: longitude - reach,
  };
};
