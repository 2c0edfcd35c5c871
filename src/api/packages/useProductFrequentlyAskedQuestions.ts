import { useInfiniteQuery } from '@tanstack/react-query';
import { apiClient } from '../client/apiClient';
import { cacheFor } from '../keepPrevious';
import { keyPart } from '../keyPart';

const CACHE_MS = 60_000;

/** The questions about a package, with their answers. Nothing is loaded for the id 0. */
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
