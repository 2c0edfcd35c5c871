import { ApiRequestError } from './client/ApiRequestError';

type About<Attributes> = { data: { attributes: Attributes } };

/**
 * For pages about one record: `withRecord(apiClient.get(...), 'title')`. An answer without the record, or without what the
 * page can't be drawn without, is as good as none: the page offers another try.
 */
export const withRecord = async <Attributes, Answer extends About<Attributes>>(
  request: Promise<Answer & About<Attributes>>,
  ...needed: (keyof Attributes)[]
): Promise<Answer> => {
  const answer = await request;
  const attributes = answer?.data?.attributes;
  if (!attributes || needed.some((name) => !attributes[name])) throw new ApiRequestError({ alias: 'withRecord' });
  return answer;
};
