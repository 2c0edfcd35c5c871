/*
 * Creates a fixed list of stations around the known districts when the module loads, and finds
 * them by map area or by uid. Only the AQI depends on the time, so it is added when an area is
 * listed.
 */
import type { z } from 'zod';
import type { airQualityApiEndpoints } from '@/mini-apps/air-quality/api/endpoints';
import { allDistricts } from '../../world/places';
import { type Area, isInside } from '../../world/position';
import { aqiAt } from './airAt';

type Station = NonNullable<z.input<typeof airQualityApiEndpoints.getPlacesByMap.response>['data']>[number];

/**
 * Offsets in degrees from the district's position. The index becomes the last digit of the uid, so
 * district 13 has 130, 131 and 132. Another order would change the uids, and more than ten entries
 * would make them overlap.
 */
const AROUND = [
  { side: 'Park', north: 0.012, east: 0.009 },
  { side: 'School', north: -0.055, east: 0.06 },
  { side: 'Hospital', north: 0.07, east: -0.05 },
];

/** Several in each district that the sandbox knows. */
const stations = allDistricts.flatMap(({ id, name, latitude, longitude }) =>
  AROUND.map(({ side, north, east }, index) => ({
    uid: id * 10 + index,
    name: `${name.en} ${side}`,
    latitude: latitude + north,
    longitude: longitude + east,
  })),
);

/** Like the real service, returns some numbers as strings, and "-" for a station that is out of order. */
const asListed = ({ uid, name, latitude, longitude }: (typeof stations)[number], now: Date): Station => {
  const aqi = aqiAt({ latitude, longitude }, now);
  // The uid decides the form, so a station looks the same in each answer. For 132, a multiple of 4
  // and 11, the uid is the string "132" and the AQI is "-", which is checked before the multiple
  // of 3.
  return {
    uid: uid % 4 === 0 ? String(uid) : uid,
    lat: latitude,
    lon: longitude,
    aqi: uid % 11 === 0 ? '-' : uid % 3 === 0 ? String(aqi) : aqi,
    station: { name },
  };
};

export const stationsIn = (area: Area, now: Date) =>
  stations.filter((station) => isInside(station, area)).map((station) => asListed(station, now));

/**
 * Compares as text, because `asListed` hands out some uids as strings. Returns `undefined` for an
 * unknown uid.
 */
export const findStation = (uid: string | number) => stations.find((station) => String(station.uid) === String(uid));
