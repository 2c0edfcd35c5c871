import { ApiRequestError } from './ApiRequestError';

/** The server's own words about a failed request, whichever it was, if it sent any. */
export const getErrorDescription = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return undefined;
  const { description }: { description?: unknown } = error.body ?? {};
  return typeof description === 'string' && description ? description : undefined;
};
