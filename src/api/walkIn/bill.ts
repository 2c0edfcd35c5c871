import { skipToken, useIsMutating, useQuery } from '@tanstack/react-query';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/types';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';
import { keyPart } from '../keyPart';
import { queryClient } from '../queryClient';
import { requireRecord } from '../requireRecord';
import type { OfflinePaymentResponse } from './schemas';

/** The key of a bill's query, and of all mutations that change its price: `useBill` waits for both. */
export const billKey = (id: number | undefined) => ['offline_payment', keyPart('id', id)];

/** Creates a bill to be paid at a branch, and returns its id. */
export const createBill = async (queries: EndpointQueries<'createOfflinePayment'>) => {
  const isComplete = ({ data }: OfflinePaymentResponse) => data?.id;
  const { data } = await apiClient.post('/api/v3/offline_payments', undefined, { queries, isComplete });
  return Number(data.id);
};

type Change = {
  params: EndpointParams<'updateOfflinePayment'>;
  queries?: EndpointQueries<'updateOfflinePayment'>;
  /** A picture of the receipt. */
  body?: { receipt?: LocalFile };
};

/** Changes the amount or the branch of a bill, or adds its receipt. */
export const updateBill = async ({ params, queries, body }: Change) => {
  const queryKey = billKey(params.id);
  try {
    await apiClient.patch('/api/v3/offline_payments/:id', body, { params, queries });
  } finally {
    // The answer may not contain the final price, as the coupon may be applied later: read the bill again.
    await queryClient.cancelQueries({ queryKey });
    queryClient.invalidateQueries({ queryKey }).catch(reportError);
  }
  return params.id;
};

const RETRY_AFTER_MS = 3000;

/** The sums that the marketplace charges for a bill. Requested until it succeeds, as nothing can be paid before. */
export const useBill = (id: number | undefined) => {
  const { data, isSuccess, isFetching } = useQuery({
    queryKey: billKey(id),
    queryFn:
      id === undefined
        ? skipToken
        : ({ signal }) => requireRecord(apiClient.get('/api/v3/offline_payments/:id', { params: { id }, signal })),
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: 'always',
    refetchInterval: ({ state }) => state.status === 'error' && RETRY_AFTER_MS,
  });
  const isChanging = useIsMutating({ mutationKey: billKey(id) }) > 0;
  return { sums: data?.data.attributes, isPending: id !== undefined && (!isSuccess || isFetching || isChanging) };
};
