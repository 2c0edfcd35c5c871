import { useEffect } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { country } from '@/base/country';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getGeolocation } from './geolocation';
import { getStoragePermissionLocationModal } from './locationConsent';

const updatePosition = async (isNeeded: boolean) => {
  const isWanted = isNeeded || (country.hasShop && (await getStoragePermissionLocationModal()));
  if (!isWanted || (await checkPermission('location')) !== 'granted') return;
  const location = await getGeolocation();
  if (location) setGeolocationState({ location });
};

/** Finds out where the phone is, if it may: for a page that needs it, else for people who have switched that on before. */
export const useGeolocationBootstrap = (isNeeded = false) => {
  useEffect(() => {
    updatePosition(isNeeded).catch(reportError);
  }, [isNeeded]);
};
