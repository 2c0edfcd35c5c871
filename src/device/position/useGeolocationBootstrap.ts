import { useEffect } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { country } from '@/base/country';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import { getGeolocation } from './geolocation';
import { getStoragePermissionLocationModal } from './locationConsent';

const readPosition = async () => {
  if (!country.hasShop || !(await getStoragePermissionLocationModal())) return;
  const isAllowed = (await checkPermission('location')) === 'granted';
  const location = isAllowed ? await getGeolocation() : undefined;
  if (location) setGeolocationState({ location });
};

/** Finds out where the phone is, for people who have switched that on before. */
export const useGeolocationBootstrap = () => {
  useEffect(() => {
    readPosition().catch(reportError);
  }, []);
};
