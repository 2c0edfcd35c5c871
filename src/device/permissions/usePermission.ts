import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { setGeolocationState } from '@/api/session/geolocation';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { checkPermission } from '@/platform/permissions/permissions';
import type { Permission } from '@/platform/permissions/types';
import { getGeolocation } from '../position/geolocation';

const RECHECK_EVERY_MS = 5000;

const keyOf = (permission: Permission) => ['permission', permission];

/** Checks the permission for the location. If it has changed, the position is updated first. */
const checkPosition = async () => {
  const state = await checkPermission('location');
  if (state === queryClient.getQueryData(keyOf('location'))) return state;
  setGeolocationState({ location: await getGeolocation() });
  // `getGeolocation` may have asked the user for the permission.
  return checkPermission('location');
};

/**
 * The state of a permission. It is checked again and again, as users change it in the phone's settings. The first check of the
 * location also asks the user for it.
 */
export const usePermission = (permission: Permission) =>
  useQuery({
    queryKey: keyOf(permission),
    queryFn: () => (permission === 'location' ? checkPosition() : checkPermission(permission)),
    enabled: useIsInFront(),
    refetchInterval: RECHECK_EVERY_MS,
    gcTime: 0,
  });
