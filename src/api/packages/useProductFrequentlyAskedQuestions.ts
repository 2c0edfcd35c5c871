import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';

const CACHE_MS = 60_000;

/** What people asked about a package, with the answers. Without a package nothing is read. */
export const useProductFrequentlyAskedQuestions = (id: number) =>
  useInfiniteQuery({
    queryKey: ['frequently_asked_questions', keyPart('id', id || undefined)],
    queryFn: ({ pageParam: page, signal }) =>
      apiClient.get('/api/v3/packages/:id/frequently_asked_questions', { params: { id }, queries: { page }, signal }),
    initialPageParam: 1,
    getNextPageParam: ({ meta }) => meta?.next_page,
    enabled: id > 0,
    ...cacheFor(CACHE_MS),
  });
