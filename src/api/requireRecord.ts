import { reportError } from '@/platform/errorReports/reportError';
import { ApiRequestError } from './client/ApiRequestError';

type About<Attributes> = { data: { attributes: Attributes } };

/**
 * For pages about one record: `withRecord(apiClient.get(...), 'title')`. An answer without the record, or without what the
 * page can't be drawn without, is as good as none: the page offers another try. Unlike a lost one it is somebody's mistake,
 * and the developers hear of it.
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
  throw new ApiRequestError({ alias: 'withRecord' });
};
