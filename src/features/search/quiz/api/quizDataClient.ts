import { createApiClient } from '@/api/client/createApiClient';
import { QUIZ_DATA_URL } from '@/base/config';
import { quizDataPaths } from './paths';

/** The service that keeps the quiz's answers; it knows nobody's name. */
export const quizDataClient = createApiClient(QUIZ_DATA_URL, quizDataPaths, {
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).quizDataEndpoints : undefined,
});
