import { useMutation } from '@tanstack/react-query';
import type { LocalFile } from '@/platform/files/files';
import { apiClient } from '../client/apiClient';
import type { EndpointParams } from '../client/types';
import { type BillValues, createBillUpdates } from './createBillUpdates';

type Input = {
  params: EndpointParams<'updateOfflinePayment'>;
  queries?: BillValues;
  /** A picture of the receipt. */
  body?: { receipt?: LocalFile };
};

/** One for all screens: the form, the branch list and the coupons change the same bill. */
const bills = createBillUpdates((id, queries, signal) =>
  apiClient.patch('/api/v3/offline_payments/:id', undefined, { params: { id }, queries, signal }),
);

const updateOfflinePayment = async ({ params, queries = {}, body }: Input) => {
  if (!body?.receipt) return bills.update(params.id, queries);
  await bills.whenQuiet(params.id);
  return apiClient.patch('/api/v3/offline_payments/:id', body, { params, queries });
};

/**
 * Changes the amount or the branch of a bill, or adds its receipt. An update that a newer one has overtaken fails with an
 * error that belongs to no endpoint: there is nothing to tell.
 */
export const useUpdateOfflinePayment = () => useMutation({ mutationFn: updateOfflinePayment });
