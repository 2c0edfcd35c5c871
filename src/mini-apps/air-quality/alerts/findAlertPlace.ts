import { getGeolocationState, setGeolocationState } from '@/api/session/geolocation';
import { reverseGeocode } from '@/device/position/reverseGeocode';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getPosition } from '@/platform/position/position';
import type { AlertPlace } from '../api/airQualityApiClient';

/** Doesn't ask for the permission: the user has only pressed "save". */
const findPosition = async () => {
  if ((await checkPermission('location')) !== 'granted') throw new ExpectedError('No permission for the location');
  return getPosition({ timeoutMs: 15_000, maximumAgeMs: 10_000 });
};

/** The place for the alerts: the phone's position, or its last known one. */
export const findAlertPlace = async (): Promise<AlertPlace | undefined> => {
  const read = await findPosition().catch(reportError);
  if (read) setGeolocationState({ location: read });
  const position = read ?? getGeolocationState().location;
  if (!position) return undefined;
  const { latitude: lat, longitude: lon } = position;
  return { lat, lon, name: await reverseGeocode(lat, lon) };
};
