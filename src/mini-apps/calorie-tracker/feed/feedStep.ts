type Query = { data: unknown; isFetching: boolean; isError: boolean; hasNextPage: boolean };

/**
 * - reading: the list is hidden until all meals are loaded, as a later page may hold meals of any day.
 * - placing: the list is drawn and scrolls to the newest meal, but is still hidden.
 * - refreshing: the user has pulled the list down, and still sees it while it is loaded again.
 */
export type FeedStep = 'reading' | 'placing' | 'shown' | 'refreshing' | 'failed';

/** Whether to load the next page. After an error the user has to ask for it. */
export const shouldFetchMore = ({ isFetching, isError, hasNextPage }: Query) => hasNextPage && !isFetching && !isError;

/**
 * Returns the step that follows from the state of the query. Only the change from "placing" to "shown" is made by the list
 * itself. If a later page fails, the meals that were loaded so far are shown.
 */
export const feedStep = (step: FeedStep, query: Query, hasList: boolean): FeedStep => {
  if (query.isFetching || shouldFetchMore(query)) return step === 'refreshing' ? step : 'reading';
  if (!query.data) return query.isError ? 'failed' : 'reading';
  if (step === 'reading') return hasList ? 'placing' : 'shown';
  return step === 'refreshing' ? 'shown' : step;
};
