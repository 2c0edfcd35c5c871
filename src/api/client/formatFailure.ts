import { i18n } from '@/base/texts/i18n';
import { isAbortError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { getErrorDescription } from './getErrorDescription';
import { isAlreadyExplained } from './writeOnce';

const keyOf = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return 'failures.other';
  if (error.status === undefined) return 'failures.no_answer';
  // These may come from a proxy, which sends no message for the user.
  if (error.status === 413) return 'failures.too_large';
  return error.status === 429 ? 'failures.too_often' : 'failures.other';
};

/** The error message for the user. `undefined` if they already know what happened, or if the work was cancelled. */
export const formatFailure = (error: unknown) => {
  if (isAlreadyExplained(error) || isAbortError(error)) return undefined;
  return getErrorDescription(error) ?? i18n.t(keyOf(error));
};
