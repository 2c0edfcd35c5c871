import { i18n } from '@/base/texts/i18n';
import { reportError } from '@/platform/errorReports/reportError';
import { requestPermission } from '@/platform/permissions/permissions';
import { getPosition } from '@/platform/position/position';

export const requestGeolocationPermissions = () =>
  requestPermission('location', {
    title: i18n.t('permissions.allow_location'),
    message: i18n.t('permissions.geolocation_access'),
    buttonPositive: i18n.t('buttons.ok'),
    buttonNegative: i18n.t('buttons.cancel'),
  });

/** Asks the user for the permission if it is missing, then returns the phone's position. `undefined` without either. */
export const getGeolocation = async () => {
  try {
    if ((await requestGeolocationPermissions()) !== 'granted') return undefined;
    return await getPosition({ timeoutMs: 2000, maximumAgeMs: 10_000 });
  } catch (error) {
    return reportError(error);
  }
};
