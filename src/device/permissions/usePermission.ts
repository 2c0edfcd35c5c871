import { useQuery } from '@tanstack/react-query';
import { queryClient } from '@/api/queryClient';
import { setGeolocationState } from '@/api/session/geolocation';
import { useIsInFront } from '@/elements/visit/VisitProvider';
import { checkPermission } from '@/platform/permissions/permissions';
import type { Permission } from '@/platform/permissions/types';
import { getGeolocation } from '../position/geolocation';

const RECHECK_EVERY_MS = 5000;

const keyOf = (permission: Permission) => ['permission', permission];

/** Asks for the position whenever that may be had by now, or no longer. */
const checkPosition = async () => {
  const state = await checkPermission('location');
  if (state === queryClient.getQueryData(keyOf('location'))) return state;
  setGeolocationState({ location: await getGeolocation() });
  // The person may have been asked for it.
  return checkPermission('location');
};

/**
 * What the phone lets the app do, looked up again and again: people change it in the phone's settings and come back. The
 * position's is known once the position is.
 */
export const usePermission = (permission: Permission) =>
  useQuery({
    queryKey: keyOf(permission),
    queryFn: () => (permission === 'location' ? checkPosition() : checkPermission(permission)),
    enabled: useIsInFront(),
    refetchInterval: RECHECK_EVERY_MS,
    gcTime: 0,
  });
