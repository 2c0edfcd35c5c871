import type { ServicePaths } from '@/api/declaration';

export const quizDataPaths = {
  /** Not used yet. */
  getQuizHealth: ['get', '/health'],
  submitQuizData: ['post', '/submit', 'manual_retry'],
} as const satisfies ServicePaths;
