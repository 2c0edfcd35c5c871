import { i18n } from '@/base/texts/i18n';
import { isAbortError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './ApiRequestError';
import { getErrorDescription } from './getErrorDescription';
import { isAlreadyExplained } from './writeOnce';

const keyOf = (error: unknown) => {
  if (!(error instanceof ApiRequestError)) return 'failures.other';
  if (error.status === undefined) return 'failures.no_answer';
  // These come from what stands before a service, too, and bring no words of their own.
  if (error.status === 413) return 'failures.too_large';
  return error.status === 429 ? 'failures.too_often' : 'failures.other';
};

/** What a person hears of something that failed. Nothing when they know already, or when it was called off. */
export const formatFailure = (error: unknown) => {
  if (isAlreadyExplained(error) || isAbortError(error)) return undefined;
  return getErrorDescription(error) ?? i18n.t(keyOf(error));
};
