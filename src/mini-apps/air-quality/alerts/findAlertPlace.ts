import { getGeolocationState, setGeolocationState } from '@/api/session/geolocation';
import { reverseGeocode } from '@/device/position/reverseGeocode';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getPosition } from '@/platform/position/position';
import type { AlertPlace } from '../api/airQualityApiClient';

/** Never asks for the permission: the person has pressed "save", not "find me". */
const findPosition = async () => {
  if ((await checkPermission('location')) !== 'granted') throw new ExpectedError('No permission for the location');
  return getPosition({ timeoutMs: 15_000, maximumAgeMs: 10_000 });
};

/** Where the air is to be watched: where the phone is, else where it was last. */
export const findAlertPlace = async (): Promise<AlertPlace | undefined> => {
  const read = await findPosition().catch(reportError);
  if (read) setGeolocationState({ location: read });
  const position = read ?? getGeolocationState().location;
  if (!position) return undefined;
  const { latitude: lat, longitude: lon } = position;
  return { lat, lon, name: await reverseGeocode(lat, lon) };
};
