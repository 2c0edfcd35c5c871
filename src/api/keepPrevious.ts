let forgottenAt = 0;

/** Makes `keepPrevious` ignore everything that was loaded until now. */
export const clearPrevious = () => {
  forgottenAt = Date.now();
};

/**
 * For a query's `placeholderData`: while a new key loads, the previous data stays on screen. The library's own `keepPreviousData`
 * would also show the data of a user who has signed out.
 */
export const keepPrevious = <Data>(data: Data | undefined, query?: { state: { dataUpdatedAt: number } }) =>
  query && query.state.dataUpdatedAt > forgottenAt ? data : undefined;

/**
 * Options for a page's query: old data stays on screen while new data loads, and is reused without a request for the given time.
 */
export const cacheFor = (milliseconds: number) => ({
  placeholderData: keepPrevious,
  staleTime: milliseconds,
  gcTime: milliseconds,
});
