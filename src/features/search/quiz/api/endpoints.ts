import { z } from 'zod';
import type { Declarations } from '@/api/declaration';
import type { quizDataPaths } from './paths';

export const quizDataEndpoints = {
  getQuizHealth: { description: 'Whether the service is up.', response: z.object({ ok: z.boolean() }) },
  submitQuizData: {
    description: 'Saves the answers of a quiz. An error response has its reason in `detail` or `message`.',
    body: z.record(z.string(), z.string()),
    response: z.object({ id: z.string() }),
  },
} satisfies Declarations<typeof quizDataPaths>;
