import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointQueries } from '../client/types';
import { keptFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import type { ReadOptions } from '../ReadOptions';

type Input = {
  queries: EndpointQueries<'getOfflineReservationValidateCoupon'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getOfflineReservationValidateCoupon'>>;
};

/** Succeeds when a walk-in coupon can be used at a branch. */
export const useOfflineReservationValidateCoupon = ({ queries, queryOptions }: Input) =>
  useQuery({
    queryKey: [
      'offline_reservation_validate_coupon',
      keyPart('coupon_id', queries.coupon_id),
      keyPart('location_id', queries.location_id),
    ],
    queryFn: ({ signal }) => apiClient.get('/api/v3/appointment_questionnaires/validate_coupon', { queries, signal }),
    ...keptFor(60_000),
    ...queryOptions,
  });
