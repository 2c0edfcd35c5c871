import type { Region } from '@/platform/map/types';
import type { ListedStation, Station, StationsAnswer } from '../api/airQualityApiClient';
import type { MapBounds } from '../api/airQueries';

/** `undefined` if the station measures nothing at the moment. */
export const parseAqi = (aqi: Station['aqi'] | undefined) => {
  const number = typeof aqi === 'string' ? Number.parseInt(aqi, 10) : aqi;
  return number === undefined || Number.isNaN(number) ? undefined : number;
};

export const formatAqi = (aqi: Station['aqi'] | undefined) => (parseAqi(aqi) === undefined ? '?' : String(aqi));

export type Stations = ReadonlyMap<string, Station>;

/** Only stations with an id and a position can be drawn on the map. */
const hasPlace = (station: ListedStation): station is Station =>
  station.uid !== undefined && Number.isFinite(station.lat) && Number.isFinite(station.lon);

/** Adds the stations of an answer to the known ones. Of two records of a station, the newer one is kept. */
export const mergeStations = (known: Stations, answer: StationsAnswer): Stations => {
  if (answer.status !== 'ok' || !answer.data) return known;
  return new Map([...known, ...answer.data.filter(hasPlace).map((station) => [String(station.uid), station] as const)]);
};

/** Stations without a value come last. */
export const sortWorstFirst = (stations: Stations) =>
  [...stations.values()].sort((a, b) => (parseAqi(b.aqi) ?? -1) - (parseAqi(a.aqi) ?? -1));

/** In degrees. */
const FARTHEST = 2;

/** The area to search. It reaches further than the visible one, but at most `FARTHEST` to each side. */
export const boundsAround = ({ latitude, longitude, latitudeDelta }: Omit<Region, 'longitudeDelta'>): MapBounds => {
  const reach = Math.min(2 * latitudeDelta, FARTHEST);
  return {
    NElat: latitude + reach,
    NElon: longitude + reach,
    SWlat: latitude - reach,
    SWlon: longitude - reach,
  };
};
