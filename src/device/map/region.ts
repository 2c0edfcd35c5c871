import { DEVICE_HEIGHT, DEVICE_WIDTH } from '@/base/config';
import { country } from '@/base/country';
import type { Region } from '@/platform/map/types';

export type LatLng = { lat: number; lng: number };

/** Where a result's pins stand: each place once; zeros, and what is no number, nowhere. */
export const placesOf = (coordinates: number[][] = []): LatLng[] => {
  const places = new Map(coordinates.map(([lat = 0, lng = 0]) => [`${lat} ${lng}`, { lat, lng }]));
  return [...places.values()].filter(({ lat, lng }) => Number(lat) && Number(lng));
};

const SPAN = 0.068;

/** Where a map starts that knows of no place: the capital. */
export const DEFAULT_MAP_REGION: Region = {
  latitude: country.city.latitude,
  longitude: country.city.longitude,
  latitudeDelta: SPAN,
  longitudeDelta: (SPAN * DEVICE_WIDTH) / DEVICE_HEIGHT,
};

/** A place with a town around it. */
export const regionAround = (latitude?: number, longitude?: number): Region => ({
  ...DEFAULT_MAP_REGION,
  latitude: latitude || DEFAULT_MAP_REGION.latitude,
  longitude: longitude || DEFAULT_MAP_REGION.longitude,
});

/** The corners as the marketplace takes them: south-west, then north-east. */
export const viewportOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) =>
  [
    latitude - latitudeDelta / 2,
    longitude - longitudeDelta / 2,
    latitude + latitudeDelta / 2,
    longitude + longitudeDelta / 2,
  ].join(', ');
