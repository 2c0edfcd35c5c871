import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointQueries } from '../client/types';
import { keptFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import type { ReadOptions } from '../ReadOptions';

type Input = {
  queries: EndpointQueries<'getOfflineReservationBranches'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getOfflineReservationBranches'>>;
};

/** The branches where a walk-in coupon is good for a visit. */
export const useOfflineReservationItemBranches = ({ queries, queryOptions }: Input) =>
  useQuery({
    queryKey: [
      'offline_reservation_item_branches',
      keyPart('coupon_id', queries.coupon_id),
      keyPart('user_location', queries.user_location),
    ],
    queryFn: ({ signal }) => apiClient.get('/api/v3/appointment_questionnaires/branches', { queries, signal }),
    ...keptFor(60_000),
    ...queryOptions,
  });
