import type { ServicePaths } from '@/api/declaration';

export const quizDataPaths = {
  /** Nothing asks for it yet. */
  getQuizHealth: ['get', '/health'],
  submitQuizData: ['post', '/submit', 'repeatable'],
} as const satisfies ServicePaths;
