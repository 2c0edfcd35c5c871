import { addOneSignalTag, addOneSignalTags } from '@/base/analytics/oneSignalTags';
import { reportError } from '@/platform/errorReports/reportError';
import type { Position } from '@/platform/position/types';
import { fastKeyValueStore } from '@/platform/storage/fastKeyValueStore';
import { geocodePosition } from './geocodePosition';

const LATITUDE = 'geolocation_last_lat';
const LONGITUDE = 'geolocation_last_long';
const CITY = 'geolocation_last_city';

const findCity = async (lat: number, lng: number) => {
  try {
    const { locality, district, province } = await geocodePosition(lat, lng);
    return locality || district || province;
  } catch (error) {
    return reportError(error);
  }
};

/** Tells the push service the user's position and city, each only once, even across launches. */
export const trackPositionTags = async ({ latitude, longitude }: Position) => {
  const [lat, long] = [String(latitude), String(longitude)];
  const isKnown = () =>
    fastKeyValueStore.getString(LATITUDE) === lat && fastKeyValueStore.getString(LONGITUDE) === long;
  if (isKnown()) return;
  fastKeyValueStore.set(LATITUDE, lat);
  fastKeyValueStore.set(LONGITUDE, long);
  addOneSignalTags({ lat, long });

  const city = await findCity(latitude, longitude);
  // If the user has moved meanwhile, a newer call looks up the city.
  if (!city || !isKnown() || city === fastKeyValueStore.getString(CITY)) return;
  fastKeyValueStore.set(CITY, city);
  addOneSignalTag({ key: 'city', value: city });
};
