import { i18n } from '@/base/texts/i18n';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';
import { getPosition } from '@/platform/position/position';
import { createStatePermissions } from '../permissions/createStatePermissions';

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

/** Asks for the permission first. Without it, or without a position, there is none to be had. */
export const getGeolocation = async () => {
  try {
    const { status } = await requestGeolocationPermissions();
    if (status !== 'granted' && status !== 'limited') return undefined;
    return await getPosition({ timeoutMs: 2000, maximumAgeMs: 10_000 });
  } catch (error) {
    return reportError(error);
  }
};
