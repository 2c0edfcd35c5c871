import { skipToken, useIsMutating, useQuery } from '@tanstack/react-query';
import { reportError } from '@/platform/errorReports/reportError';
import type { LocalFile } from '@/platform/files/files';
import { ApiRequestError } from '../client/ApiRequestError';
import { apiClient } from '../client/apiClient';
import type { EndpointAnswer, EndpointParams, EndpointQueries } from '../client/types';
import { keyPart } from '../keyPart';
import { queryClient } from '../queryClient';
import { withRecord } from '../withRecord';

/** Of what is read of a bill, and of the work that changes what it costs: whoever is about to pay waits for that. */
export const billKey = (id: number | undefined) => ['offline_payment', keyPart('id', id)];

/** A bill is known as it was answered, and read again: its coupon may be reckoned only after a change. */
const keep = async (answer: EndpointAnswer<'getOfflinePayment'>, id = Number(answer.data.id)) => {
  if (!id) throw new ApiRequestError({ alias: 'createOfflinePayment' });
  const queryKey = billKey(id);
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, answer);
  queryClient.invalidateQueries({ queryKey }).catch(reportError);
  return id;
};

/** Begins the payment of a bill at a branch; answers its id. */
export const createBill = async (queries: EndpointQueries<'createOfflinePayment'>) =>
  keep(await withRecord(apiClient.post('/api/v3/offline_payments', undefined, { queries })));

type Change = {
  params: EndpointParams<'updateOfflinePayment'>;
  queries?: EndpointQueries<'updateOfflinePayment'>;
  /** A picture of the receipt. */
  body?: { receipt?: LocalFile };
};

/** Changes the amount or the branch of a bill, or adds its receipt. */
export const updateBill = async ({ params, queries, body }: Change) =>
  keep(await withRecord(apiClient.patch('/api/v3/offline_payments/:id', body, { params, queries })), params.id);

const AGAIN = 3000;

/** What the marketplace would charge for a bill. Nothing can be paid while that isn't known, so it is asked for again. */
export const useBill = (id: number | undefined) => {
  const { data, isSuccess, isFetching } = useQuery({
    queryKey: billKey(id),
    queryFn:
      id === undefined
        ? skipToken
        : ({ signal }) => withRecord(apiClient.get('/api/v3/offline_payments/:id', { params: { id }, signal })),
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: 'always',
    refetchInterval: ({ state }) => state.status === 'error' && AGAIN,
  });
  const isChanging = useIsMutating({ mutationKey: billKey(id) }) > 0;
  return { sums: data?.data.attributes, isPending: id !== undefined && (!isSuccess || isFetching || isChanging) };
};
