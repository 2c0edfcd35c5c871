import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointQueries } from '../client/types';

/** Begins the payment of a bill at a branch. */
export const useCreateOfflinePayment = () =>
  useMutation({
    mutationFn: ({ queries }: { queries: EndpointQueries<'createOfflinePayment'> }) =>
      apiClient.post('/api/v3/offline_payments', undefined, { queries }),
  });
