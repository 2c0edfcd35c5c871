import { randomUUID } from 'node:crypto';
import { quizDataEndpoints } from '@/features/search/quiz/api/endpoints';
import { quizDataPaths } from '@/features/search/quiz/api/paths';
import { Refusal } from '../../http/Refusal';
import { serve } from '../serve';

/** The service that stores the quiz's answers. */
export const quiz = serve(
  '/quiz-data',
  quizDataPaths,
  quizDataEndpoints,
  {
    submitQuizData: ({ body, world, now }) => {
      const id = randomUUID();
      world.tools.quiz.stored.push({ id, storedAt: now.toISOString(), answers: body });
      return { id };
    },
  },
  (status, detail) => new Refusal(status === 400 ? 422 : status, { detail }),
);
