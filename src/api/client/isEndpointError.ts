import type { ApiErrorBody } from '../ApiErrorBody';
import type { ApplicationApiEndpoints } from '../endpoints';
import { ApiRequestError } from './ApiRequestError';

/** The endpoints that promise an `ApiErrorBody`. */
type AliasWithErrors = {
  [Alias in keyof ApplicationApiEndpoints]: ApplicationApiEndpoints[Alias] extends { errors: unknown } ? Alias : never;
}[keyof ApplicationApiEndpoints];

const isApiErrorBody = (body: unknown): body is ApiErrorBody => {
  const { status, error, description }: Partial<Record<keyof ApiErrorBody, unknown>> = body ?? {};
  return typeof status === 'number' && typeof error === 'string' && typeof description === 'string';
};

/**
 * Whether the server refused a request to this endpoint with a message for the user, `error.body.description`. Not used yet:
 * `formatFailure` works without the endpoint's name.
 */
export const isEndpointError = (
  error: unknown,
  alias: AliasWithErrors,
): error is ApiRequestError & { status: number; body: ApiErrorBody } =>
  error instanceof ApiRequestError && error.alias === alias && !error.hasEndedSession && isApiErrorBody(error.body);
