import { getGeolocationState, setGeolocationState } from '@/api/session/geolocation';
import { i18n } from '@/base/texts/i18n';
import { reverseGeocode } from '@/device/position/reverseGeocode';
import { reportError } from '@/platform/errorReports/reportError';
import type { AlertPlace } from '../api/airQualityApiClient';
import { readPosition } from '../readPosition';

/** The place for the alerts: the phone's position, or its last known one. */
export const findAlertPlace = async (): Promise<AlertPlace | undefined> => {
  const read = await readPosition(15_000).catch(reportError);
  if (read) setGeolocationState({ location: read });
  const position = read ?? getGeolocationState().location;
  if (!position) return undefined;
  const { latitude: lat, longitude: lon } = position;
  return { lat, lon, name: (await reverseGeocode(lat, lon)) || i18n.t('aqi.here') };
};
