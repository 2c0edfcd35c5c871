import { useEffect, useEffectEvent, useState } from 'react';
import { setGeolocationState } from '@/api/session/geolocation';
import { checkNotificationsPermissions } from '@/device/permissions/notificationsPermissions';
import { checkGeolocationPermissions, getGeolocation } from '@/device/position/geolocation';
import { reportError } from '@/platform/errorReports/reportError';
import type { PermissionResult } from '@/platform/permissions/permissions';

/** People change permissions in the system's settings and come back. */
const POLL = 5000;

/** What the person lets the app know and send, as the system has it now. */
export const usePermissionStates = () => {
  const [notifications, setNotifications] = useState<PermissionResult>();
  const [location, setLocation] = useState<PermissionResult>();

  const check = useEffectEvent(async () => {
    const [notices, position] = await Promise.all([checkNotificationsPermissions(), checkGeolocationPermissions()]);
    setNotifications(notices.status);
    if (position.status === location) return;
    setLocation(position.status);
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
