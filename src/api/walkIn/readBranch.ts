import { queryOptions } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointQueries } from '../client/types';
import { keptFor } from '../keepPrevious';
import { keyPart } from '../keyPart';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';

export type BranchInput = {
  queries: EndpointQueries<'getOfflinePaymentNearestLocation'>;
  queryOptions?: ReadOptions<EndpointAnswer<'getOfflinePaymentNearestLocation'>>;
};

/** One branch: that of `location_id`, or without one the nearest. */
export const readBranch = (name: string, { queries, queryOptions: options }: BranchInput) => {
  const { user_location, location_id, brand_id, order_item_id } = queries;
  return queryOptions({
    queryKey: [
      name,
      keyPart('user_location', user_location),
      keyPart('location_id', location_id),
      keyPart('brand_id', brand_id),
      keyPart('order_item_id', order_item_id),
    ],
    queryFn: ({ signal }) =>
      withRecord(apiClient.get('/api/v3/offline_payments/locations/nearest', { queries, signal })),
    ...keptFor(60_000),
    ...options,
  });
};
