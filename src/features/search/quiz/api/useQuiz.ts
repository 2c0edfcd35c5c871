import { useQuery } from '@tanstack/react-query';
import { apiClient } from '@/api/client/apiClient';
import { keepPrevious } from '@/api/keepPrevious';
import { keyPart } from '@/api/keyPart';

/** The quizzes with their questions, in the app's language. */
export const useQuiz = (lang: string) =>
  useQuery({
    queryKey: ['quiz', keyPart('lang', lang)],
    queryFn: ({ signal }) => apiClient.get('/api/v3/dental_quiz', { queries: { lang }, signal }),
    placeholderData: keepPrevious,
  });
