import { i18n } from '@/base/texts/i18n';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';
import { getPosition } from '@/platform/position/position';
import { createStatePermissions } from '../permissions/createStatePermissions';
import { reverseGeocode } from './reverseGeocode';

export const checkGeolocationPermissions = async () =>
  createStatePermissions(await checkPermission('location'), 'location');

export const requestGeolocationPermissions = async () => {
  const status = await requestPermission('location', {
    title: i18n.t('permissions.allow_location'),
    message: i18n.t('permissions.geolocation_access'),
    buttonPositive: i18n.t('buttons.ok'),
    buttonNegative: i18n.t('buttons.cancel'),
  });
  return createStatePermissions(status, 'location');
};

/** Asks for no permission, and rejects when there is no position in time. */
export const getUserLocation = () => getPosition({ timeoutMs: 2000, maximumAgeMs: 10_000 });

/** Where the phone is and what the place is called; asks for no permission. */
const getUserLocationWithName = async () => {
  try {
    const { latitude, longitude } = await getUserLocation();
    if (!latitude || !longitude) return undefined;
    return { latitude, longitude, locationName: await reverseGeocode(latitude, longitude) };
  } catch (error) {
    return reportError(error);
  }
};

/** Without the permission, or without a position, there is none to be had. */
const askAndRead = async <Found>(read: () => Promise<Found>) => {
  try {
    const { status } = await requestGeolocationPermissions();
    return status === 'granted' || status === 'limited' ? await read() : undefined;
  } catch (error) {
    return reportError(error);
  }
};

/** Asks for the permission first. */
export const getGeolocation = () => askAndRead(getUserLocation);

/** The same, with the name of the place. */
export const getGeolocationWithName = () => askAndRead(getUserLocationWithName);
