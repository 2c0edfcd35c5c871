import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointQueries } from '../client/types';

/** Reports a problem with the partner pharmacy to the shop. */
export const useReportPharmacyProblem = () =>
  useMutation({
    mutationFn: ({ queries }: { queries: EndpointQueries<'reportPharmacyProblem'> }) =>
      apiClient.post('/api/v3/pharmacy_chat/report', undefined, {
        queries,
        findResult: 'cannot_tell',
        about: queries.message,
      }),
  });
