import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams } from '../client/types';
import { findOrder } from '../orders/findOrder';

/** Turns a bill into an order, to be paid at the gateway. */
export const useCreateOfflinePaymentOrder = () =>
  useMutation({
    mutationFn: ({ params }: { params: EndpointParams<'createOfflinePaymentOrder'> }) =>
      apiClient.post('/api/v3/offline_payments/:id/orders', undefined, {
        params,
        findDone: () => findOrder(({ offline_payment_id }) => offline_payment_id === params.id),
      }),
  });
