import { ApiRequestError } from './ApiRequestError';

/** The server's own message about a failed request, if it sent one. */
export const getErrorDescription = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return undefined;
  const { description }: { description?: unknown } = error.body ?? {};
  return typeof description === 'string' && description ? description : undefined;
};
