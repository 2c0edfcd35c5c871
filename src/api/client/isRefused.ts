import { ApiRequestError } from './ApiRequestError';

/** These depend on the session or on timing: the same request may succeed later. */
const PASSING = [401, 408, 429];

/** Whether the service has refused the request for good, so that there is no point in sending it again. */
export const isRefused = (error: unknown): error is ApiRequestError =>
  error instanceof ApiRequestError && Number(error.status) < 500 && !PASSING.includes(Number(error.status));
