import { setGeolocationState } from '@/api/session/geolocation';
import { country } from '@/base/country';
import { i18n } from '@/base/texts/i18n';
import { checkGeolocationPermissions } from '@/device/position/geolocation';
import { reverseGeocode } from '@/device/position/reverseGeocode';
import { showAlert } from '@/platform/alerts/showAlert';
import { ExpectedError, reportError } from '@/platform/errorReports/reportError';
import { getPosition } from '@/platform/position/position';
import type { Position } from '@/platform/position/types';
import type { AlertPlace } from '../api/airClient';
import { fallbackCity } from '../useAirPlace';

/** Never asks for the permission: the person has pressed "save", not "find me". */
const readPosition = async () => {
  const { status } = await checkGeolocationPermissions();
  if (status !== 'granted' && status !== 'limited') throw new ExpectedError('No permission for the location');
  return getPosition({ timeoutMs: 15_000, maximumAgeMs: 10_000 });
};

/** Where the air is to be watched: where the phone is, else where it was last, else in the capital, which is said. */
export const readAlertPlace = async (lastKnown: Position | undefined): Promise<AlertPlace> => {
  const read = await readPosition().catch(reportError);
  if (read) setGeolocationState({ location: read });
  const position = read ?? lastKnown;
  if (position) {
    const { latitude: lat, longitude: lon } = position;
    return { lat, lon, name: await reverseGeocode(lat, lon) };
  }
  const name = fallbackCity(i18n);
  showAlert(i18n.t('aqi.alerts.no_place'), i18n.t('aqi.alerts.no_place_text', { place: name }), [
    { text: i18n.t('buttons.ok') },
  ]);
  return { lat: country.city.latitude, lon: country.city.longitude, name };
};
