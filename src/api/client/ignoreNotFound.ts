import { ApiRequestError } from './ApiRequestError';

/** For deletions: `.catch(ignoreNotFound)`. A 404 means that the record is already gone: an earlier answer was lost. */
export const ignoreNotFound = (error: unknown) => {
  if (!(error instanceof ApiRequestError) || error.status !== 404) throw error;
};
