import { useEffect } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { country } from '@/base/country';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getGeolocation } from './geolocation';
import { getStoragePermissionLocationModal } from './locationConsent';

export const updatePosition = async (isNeeded: boolean) => {
  const isWanted = isNeeded || (country.hasShop && (await getStoragePermissionLocationModal()));
  if (!isWanted || (await checkPermission('location')) !== 'granted') return;
  const location = await getGeolocation();
  if (location) setGeolocationState({ location });
};

/**
 * Updates the phone's position if the permission is granted: on a page that needs it, and in the shop's app also if the user has
 * ever switched it on.
 */
export const useGeolocationBootstrap = (isNeeded = false) => {
  useEffect(() => {
    updatePosition(isNeeded).catch(reportError);
  }, [isNeeded]);
};
