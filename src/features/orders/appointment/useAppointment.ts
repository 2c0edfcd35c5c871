import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keptFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import type { ReservationItemCreateData } from '@/api/orders/appointmentSchemas';
import { readDate } from '@/api/orders/readDate';
import { mayRetry, queryClient } from '@/api/queryClient';
import { useUserLocation } from '@/api/session/geolocation';
import { toOptionalNumber } from '@/api/toOptionalNumber';
import { withRecord } from '@/api/withRecord';
import { isRecent } from '@/base/time/isRecent';
import { reportError } from '@/platform/errorReports/reportError';
import { MINUTE, useReadInFront } from '../reads';

const KEPT = 10_000;

/** So long the marketplace may take until it can show an appointment that was asked for. */
const SETTLING = 30_000;

/** When appointments were asked for that the marketplace hasn't shown yet, by the item. */
const askedAt = new Map<string, number>();

/** What is needed to ask for an appointment for something bought. */
export const useNewAppointment = (id: string, enabled: boolean) => {
  const { userLocation: user_location, isFetched } = useUserLocation();
  return useQuery({
    queryKey: ['reservation_item_new', id, keyPart('user_location', user_location)],
    queryFn: ({ signal }) =>
      withRecord(
        apiClient.get('/api/v3/order_items/:id/appointment/new', {
          params: { id },
          queries: { user_location },
          signal,
        }),
      ),
    ...keptFor(KEPT),
    ...useReadInFront(enabled && isFetched),
  });
};

/** The appointment that was asked for; each step of a journey has its own. */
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
      const asked = apiClient.get('/api/v3/order_items/:id/appointment', { params: { id }, queries, signal });
      const answer = await withRecord(asked);
      askedAt.delete(id);
      return answer;
    },
    refetchInterval: MINUTE,
    retry: (failures, error) => isRecent(askedAt.get(id) ?? 0, SETTLING, Date.now()) || mayRetry(failures, error),
    ...keptFor(KEPT),
    ...useReadInFront(enabled && isFetched),
  });
};

/** After a lost answer: the appointment that was asked for. The clinic may have noted another one meanwhile. */
export const findAppointment = async (id: string, { order_item_step_id, primary_date }: ReservationItemCreateData) => {
  const { data } = await apiClient.get('/api/v3/order_items/:id/appointment', {
    params: { id },
    queries: { order_item_step_id: toOptionalNumber(order_item_step_id) },
  });
  const { status, primary_date: wished } = data.attributes;
  const isSame = readDate(wished)?.getTime() === readDate(primary_date)?.getTime();
  return isSame && status !== 'cancelled' ? data : undefined;
};

/** What an appointment that has just been asked for changes. */
export const renewAppointments = (id: string) => {
  askedAt.set(id, Date.now());
  // An earlier one for the same thing, cancelled since, would be shown in its place.
  queryClient.resetQueries({ queryKey: ['reservation_item', id] });
  // Pages beneath say whether something is booked. They read it now, not when the person is back at them.
  const queries = ['orders', 'order_item', 'order'].flatMap((part) =>
    queryClient.getQueryCache().findAll({ queryKey: [part] }),
  );
  for (const query of queries) query.fetch(undefined, { cancelRefetch: true }).catch(reportError);
};
