import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';

/** Suggestions that complete the typed text. Those for an earlier text are never shown. */
export const useCompletions = (query: string) =>
  useQuery({
    queryKey: ['search_suggestions_query', query],
    queryFn: ({ signal }) =>
      apiClient.get('/api/v3/search/suggestions/search_autocomplete', { queries: { query }, signal }),
    enabled: query !== '',
  }).data?.suggestions ?? [];
