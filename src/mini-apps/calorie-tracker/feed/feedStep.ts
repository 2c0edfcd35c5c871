type Query = { data: unknown; isFetching: boolean; isError: boolean; hasNextPage: boolean };

/**
 * "reading": out of sight until all meals are there, as nobody knows where a page's meals belong before the last page has
 * come. "placing": the list is there and goes to the newest meal, still out of sight. "refreshing": the person has asked
 * for it, and goes on looking at the list meanwhile.
 */
export type FeedStep = 'reading' | 'placing' | 'shown' | 'refreshing' | 'failed';

/** After a failure nothing more is asked for by itself. */
export const shouldFetchMore = ({ isFetching, isError, hasNextPage }: Query) => hasNextPage && !isFetching && !isError;

/** How the feed goes on from a step. A list that is placed says so itself; after a failure it is shown as far as it came. */
export const feedStep = (step: FeedStep, query: Query, hasList: boolean): FeedStep => {
  if (query.isFetching || shouldFetchMore(query)) return step === 'refreshing' ? step : 'reading';
  if (!query.data) return query.isError ? 'failed' : 'reading';
  if (step === 'reading') return hasList ? 'placing' : 'shown';
  return step === 'refreshing' ? 'shown' : step;
};
