import { useMutation } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import type { EndpointParams, EndpointQueries } from '../client/types';

type Input = { params: EndpointParams<'askQuestion'>; queries: EndpointQueries<'askQuestion'> };

/** Sends a question about a package. The package's list only shows it once answered, so `findResult` has nowhere to look. */
export const useAskQuestion = () =>
  useMutation({
    mutationFn: ({ params, queries }: Input) =>
      apiClient.post('/api/v3/packages/:id/frequently_asked_questions', undefined, {
        params,
        queries,
        findResult: 'cannot_tell',
        about: queries.text,
      }),
  });
