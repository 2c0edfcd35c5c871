import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { queryClient } from '@/api/queryClient';
import type { SearchSuggestionsResponse } from '@/api/search/schemas';

const KEY = ['search_suggestions'];

/** The popular searches and best sellers on the empty search page. They are loaded again each time. */
export const useSearchSuggestions = () =>
  useQuery({
    queryKey: KEY,
    queryFn: ({ signal }) => apiClient.get('/api/v3/search/suggestions', { signal }),
    gcTime: 0,
  });

/** Loads other popular searches. The best sellers stay. */
export const refetchDiscovery = async () => {
  const { search_discovery } = await apiClient.get('/api/v3/search/suggestions/search_discovery');
  if (!search_discovery) return;
  queryClient.setQueryData<SearchSuggestionsResponse>(KEY, (shown) => shown && { ...shown, search_discovery });
};
