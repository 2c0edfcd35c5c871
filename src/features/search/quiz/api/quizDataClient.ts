import { createApiClient } from '@/api/client/createApiClient';
import { QUIZ_DATA_URL } from '@/base/config';
import { quizDataPaths } from './paths';

/** The service that stores the answers of the quiz, without any user. */
export const quizDataClient = createApiClient(QUIZ_DATA_URL, quizDataPaths, {
  loadDeclarations: __DEV__ ? async () => (await import('./endpoints')).quizDataEndpoints : undefined,
});
