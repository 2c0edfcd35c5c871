import { ApiRequestError } from './ApiRequestError';

/** For deletions: `.catch(unlessDeleted)`. What isn't there any more was deleted by a request whose answer was lost. */
export const ignoreNotFound = (error: unknown) => {
  if (!(error instanceof ApiRequestError) || error.status !== 404) throw error;
};
