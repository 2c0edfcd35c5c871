import type { ServicePaths } from '@/api/declaration';

export const quizDataPaths = {
  getQuizHealth: ['get', '/health'],
  submitQuizData: ['post', '/submit', 'repeatable'],
} as const satisfies ServicePaths;
