import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import type { ReservationItemCreateData } from '@/api/orders/appointmentSchemas';
import { parseMarketplaceTime } from '@/api/orders/parseMarketplaceTime';
import { queryClient, shouldRetry } from '@/api/queryClient';
import { requireRecord } from '@/api/requireRecord';
import { useUserLocation } from '@/api/session/geolocation';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { isRecent } from '@/base/time/isRecent';
import { MINUTE } from '@/base/time/units';
import { reportError } from '@/platform/errorReports/reportError';
import { useRefetchInFront } from '../orderQueries';

const CACHE_MS = 10_000;

/** How long the marketplace may take until it returns a new appointment. */
const SETTLING_MS = 30_000;

/** When each appointment was requested, by item id, until the marketplace returns it. */
const requestedAt = new Map<string, number>();

/** The data for requesting an appointment: branches, limits for the dates, and the provider's questions. */
export const useNewAppointment = (id: string, enabled: boolean) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: ['reservation_item_new', id, keyPart('user_location', user_location)],
    queryFn: ({ signal }) =>
      requireRecord(
        apiClient.get('/api/v3/order_items/:id/appointment/new', {
          params: { id },
          queries: { user_location },
          signal,
        }),
      ),
    ...cacheFor(CACHE_MS),
    ...useRefetchInFront(enabled && isFetched),
  });
};

/** The requested appointment. Each step of a journey has its own. */
export const useBookedAppointment = (id: string, order_item_step_id: number | undefined, enabled: boolean) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: [
      'reservation_item',
      id,
      keyPart('user_location', user_location),
      keyPart('order_item_step_id', order_item_step_id),
    ],
    queryFn: async ({ signal }) => {
      const queries = { user_location, order_item_step_id };
      const request = apiClient.get('/api/v3/order_items/:id/appointment', { params: { id }, queries, signal });
      const answer = await requireRecord(request);
      requestedAt.delete(id);
      return answer;
    },
    refetchInterval: MINUTE,
    retry: (failures, error) =>
      isRecent(requestedAt.get(id) ?? 0, SETTLING_MS, Date.now()) || shouldRetry(failures, error),
    ...cacheFor(CACHE_MS),
    ...useRefetchInFront(enabled && isFetched),
  });
};

/** Looks for the requested appointment after a lost answer. The clinic may have entered another one meanwhile. */
export const findAppointment = async (id: string, { order_item_step_id, primary_date }: ReservationItemCreateData) => {
  const { data } = await apiClient.get('/api/v3/order_items/:id/appointment', {
    params: { id },
    queries: { order_item_step_id: toOptionalNumber(order_item_step_id) },
  });
  const { status, primary_date: requestedDate } = data.attributes;
  const isSame = parseMarketplaceTime(requestedDate)?.getTime() === parseMarketplaceTime(primary_date)?.getTime();
  return isSame && status !== 'cancelled' ? data : undefined;
};

/** Refetches everything that a newly requested appointment changes. */
export const refetchAppointments = (id: string) => {
  requestedAt.set(id, Date.now());
  // Reset rather than refetch: an earlier, cancelled appointment would be shown until the new one arrives.
  queryClient.resetQueries({ queryKey: ['reservation_item', id] });
  // The pages below this one show whether something is booked: refetch them now, not when the user returns to them.
  const queries = ['orders', 'order_item', 'order'].flatMap((part) =>
    queryClient.getQueryCache().findAll({ queryKey: [part] }),
  );
  for (const query of queries) query.fetch(undefined, { cancelRefetch: true }).catch(reportError);
};
