import { useEffect, useEffectEvent, useState } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { getGeolocation } from '@/device/position/geolocation';
import { reportError } from '@/platform/errorReports/reportError';
import { checkPermission } from '@/platform/permissions/permissions';
import type { PermissionResult } from '@/platform/permissions/types';

/** People change permissions in the system's settings and come back. */
const POLL = 5000;

/** What the person lets the app know and send, as the system has it now. */
export const usePermissionStates = () => {
  const [notifications, setNotifications] = useState<PermissionResult>();
  const [location, setLocation] = useState<PermissionResult>();

  const check = useEffectEvent(async () => {
    const [notices, position] = await Promise.all([checkPermission('notifications'), checkPermission('location')]);
    setNotifications(notices);
    if (position === location) return;
    setLocation(position);
    setGeolocationState({ location: await getGeolocation() });
  });

  useEffect(() => {
    const run = () => void check().catch(reportError);
    run();
    const timer = setInterval(run, POLL);
    return () => clearInterval(timer);
  }, []);

  return { notifications, location, check: () => check().catch(reportError) };
};
