import { ApiRequestError } from './ApiRequestError';

/** These are about who asks, or how often. */
const PASSING = [401, 408, 429];

/** Whether a service has said no, in whatever words, and would say so again. */
export const isRefused = (error: unknown): error is ApiRequestError =>
  error instanceof ApiRequestError && Number(error.status) < 500 && !PASSING.includes(Number(error.status));
