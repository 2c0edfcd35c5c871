import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { country } from '@/base/country';
import type { Region } from '@/platform/map/types';

export type LatLng = { lat: number; lng: number };

/** The places of a result's pins, without duplicates and invalid coordinates. */
export const placesOf = (coordinates: number[][] = []): LatLng[] => {
  const places = new Map(coordinates.map(([lat = 0, lng = 0]) => [`${lat} ${lng}`, { lat, lng }]));
  return [...places.values()].filter(({ lat, lng }) => Number(lat) && Number(lng));
};

const SPAN = 0.068;

/** Where a map starts without any position: in the capital. */
export const DEFAULT_MAP_REGION: Region = {
  latitude: country.city.latitude,
  longitude: country.city.longitude,
  latitudeDelta: SPAN,
  longitudeDelta: (SPAN * DEVICE_WIDTH) / DEVICE_HEIGHT,
};

/** A region of a town's size around a position. */
export const regionAround = (latitude?: number, longitude?: number): Region => ({
  ...DEFAULT_MAP_REGION,
  latitude: latitude || DEFAULT_MAP_REGION.latitude,
  longitude: longitude || DEFAULT_MAP_REGION.longitude,
});

/** The south-west and the north-east corner, as the marketplace expects them. */
export const viewportOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  [
    latitude - latitudeDelta / 2,
    longitude - longitudeDelta / 2,
    latitude + latitudeDelta / 2,
    longitude + longitudeDelta / 2,
  ].join(', ');
