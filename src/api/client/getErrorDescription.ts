import { ApiRequestError } from './ApiRequestError';

/** The server's own words about a failed request, whichever it was, if it sent any. Cloud functions call them "error". */
export const getErrorDescription = (error: unknown, field: 'description' | 'error' = 'description') => {
  if (!(error instanceof ApiRequestError)) return undefined;
  const { [field]: words }: { description?: unknown; error?: unknown } = error.body ?? {};
  return typeof words === 'string' && words ? words : undefined;
};
