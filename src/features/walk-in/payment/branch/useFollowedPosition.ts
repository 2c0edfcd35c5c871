import { useEffect, useState } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { getGeolocation } from '@/device/position/geolocation';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';

const EVERY = 5000;

/**
 * Reads the position as soon as it may be read: people go to the phone's settings and come back. Answers whether it may be,
 * once the position is known.
 */
export const useFollowedPosition = () => {
  const [isAllowed, setAllowed] = useState<boolean>();
  useEffect(() => {
    let known: string | undefined;
    let isOpen = true;
    const look = async () => {
      const status = await checkPermission('location');
      if (status === known || !isOpen) return;
      known = status;
      const location = await getGeolocation();
      const isNowAllowed = (await checkPermission('location')) === 'granted';
      if (!isOpen) return;
      setGeolocationState({ location });
      setAllowed(isNowAllowed);
    };
    const check = () => look().catch(reportError);
    check();
    const timer = setInterval(check, EVERY);
    return () => {
      isOpen = false;
      clearInterval(timer);
    };
  }, []);
  return isAllowed;
};
