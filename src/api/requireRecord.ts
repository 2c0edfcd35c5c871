import { reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './client/ApiRequestError';

type About<Attributes> = { data: { attributes: Attributes } };

/**
 * Rejects if the answer lacks its record or one of the `needed` attributes: `requireRecord(apiClient.get(...), 'title')`. The
 * page then offers a retry, and the developers get a report: unlike a lost answer this is a fault.
 */
export const requireRecord = async <Attributes, Answer extends About<Attributes>>(
  request: Promise<Answer & About<Attributes>>,
  ...needed: (keyof Attributes)[]
): Promise<Answer> => {
  const answer = await request;
  const attributes = answer?.data?.attributes;
  const missing = attributes ? needed.filter((name) => !attributes[name]) : ['record'];
  if (missing.length === 0) return answer;
  reportError(new Error(`An answer came without its ${missing.join(', ')}`));
  throw new ApiRequestError();
};
