import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { cacheFor } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';
import type { searchOf } from '../result/searchOf';

/** The clinics that match the answers, with their packages. */
export const useQuizSearchBrands = ({ queries, addonQueries }: ReturnType<typeof searchOf>) =>
  useQuery({
    queryKey: [
      'quiz_search_brands',
      queries.quiz_type,
      keyPart('budget', queries.budget),
      keyPart('sso', queries.sso),
      keyPart('user_location', queries.user_location),
      keyPart('dynamic_params', addonQueries && JSON.stringify(addonQueries)),
    ],
    queryFn: ({ signal }) => apiClient.get('/api/v3/quiz_search', { queries: { ...queries, ...addonQueries }, signal }),
    ...cacheFor(60_000),
  });
