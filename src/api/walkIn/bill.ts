import { skipToken, useIsMutating, useQuery } from '@tanstack/react-query';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/types';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';
import { keyPart } from '../keyPart';
import { queryClient } from '../queryClient';
import { requireRecord } from '../requireRecord';
import type { OfflinePaymentResponse } from './schemas';

/** Of what is read of a bill, and of the work that changes what it costs: whoever is about to pay waits for that. */
export const billKey = (id: number | undefined) => ['offline_payment', keyPart('id', id)];

/** Begins the payment of a bill at a branch; answers its id. */
export const createBill = async (queries: EndpointQueries<'createOfflinePayment'>) => {
  const isWhole = ({ data }: OfflinePaymentResponse) => data?.id;
  const { data } = await apiClient.post('/api/v3/offline_payments', undefined, { queries, isWhole });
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
    // What it costs only a reading says: its coupon may be reckoned after the answer.
    await queryClient.cancelQueries({ queryKey });
    queryClient.invalidateQueries({ queryKey }).catch(reportError);
  }
  return params.id;
};

const RETRY_AFTER_MS = 3000;

/** What the marketplace would charge for a bill. Nothing can be paid while that isn't known, so it is asked for again. */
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
