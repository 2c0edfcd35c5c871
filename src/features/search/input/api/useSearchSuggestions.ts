import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { queryClient } from '@/api/queryClient';
import type { SearchSuggestionsResponse } from '@/api/search/schemas';

const KEY = ['search_suggestions'];

/** What the search offers before anything is typed: something new each time. */
export const useSearchSuggestions = () =>
  useQuery({
    queryKey: KEY,
    queryFn: ({ signal }) => apiClient.get('/api/v3/search/suggestions', { signal }),
    gcTime: 0,
  });

/** Other popular searches; the rest stays. */
export const refetchDiscovery = async () => {
  const { search_discovery } = await apiClient.get('/api/v3/search/suggestions/search_discovery');
  queryClient.setQueryData<SearchSuggestionsResponse>(KEY, (shown) => shown && { ...shown, search_discovery });
};
