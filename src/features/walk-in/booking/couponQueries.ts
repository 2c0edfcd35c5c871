/*
 * Asks the server whether a coupon can be used at a branch, and which branches accept it. The
 * values sent are also in the query key, so another coupon, branch or position gets its own cache
 * entry.
 */
import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import { useUserLocation } from '@/api/session/geolocation';

/** Succeeds when a walk-in coupon can be used at a branch. */
export const useCouponCheck = (coupon_id: number | undefined, location_id: number | undefined) =>
  useQuery({
    queryKey: [
      'offline_reservation_validate_coupon',
      keyPart('coupon_id', coupon_id),
      keyPart('location_id', location_id),
    ],
    // React Query aborts the signal when the result is no longer needed, which cancels the
    // request.
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/appointment_questionnaires/validate_coupon', {
        queries: { coupon_id, location_id },
        signal,
      }),
    ...cacheFor(60_000),
  });

/** The branches where a walk-in coupon can be used. */
export const useCouponBranches = (coupon_id: number) => {
  // The branch request waits until the position lookup has finished; otherwise it could go out
  // without a position and again with one.
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: [
      'offline_reservation_item_branches',
      keyPart('coupon_id', coupon_id),
      keyPart('user_location', user_location),
    ],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/appointment_questionnaires/branches', { queries: { coupon_id, user_location }, signal }),
    enabled: isFetched,
    ...cacheFor(60_000),
  });
};
