import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';

type Input = { params: EndpointParams<'askQuestion'>; queries: EndpointQueries<'askQuestion'> };

/** A question takes its time: it stands in the package's list once somebody has answered it. */
export const useAskQuestion = () =>
  useMutation({
    mutationFn: ({ params, queries }: Input) =>
      apiClient.post('/api/v3/packages/:id/frequently_asked_questions', undefined, {
        params,
        queries,
        findDone: 'nowhere',
        about: queries.text,
      }),
  });
