import { skipToken, useQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer } from '../client/types';
import type { ReadOptions } from '../ReadOptions';
import { withRecord } from '../withRecord';
import { offlinePaymentKey } from './offlinePaymentKey';

type Input = {
  params: { id?: number };
  queryOptions?: ReadOptions<EndpointAnswer<'getOfflinePayment'>>;
};

/** A bill as the marketplace has it, always read afresh. Another id is another bill: no old sum is shown for it. */
export const useOfflinePayment = ({ params: { id }, queryOptions }: Input) =>
  useQuery({
    queryKey: offlinePaymentKey(id),
    queryFn:
      id === undefined
        ? skipToken
        : ({ signal }) => withRecord(apiClient.get('/api/v3/offline_payments/:id', { params: { id }, signal })),
    staleTime: 0,
    gcTime: 0,
    ...queryOptions,
  });
