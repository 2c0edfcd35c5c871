import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointQueries } from '../client/types';

/** Tells the shop what went wrong with the partner pharmacy. */
export const useReportPharmacyProblem = () =>
  useMutation({
    mutationFn: ({ queries }: { queries: EndpointQueries<'reportPharmacyProblem'> }) =>
      apiClient.post('/api/v3/pharmacy_chat/report', undefined, {
        queries,
        findDone: 'nowhere',
        about: queries.message,
      }),
  });
