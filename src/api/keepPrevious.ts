let forgottenAt = 0;

/** From now on no screen goes back to what it has shown so far. */
export const clearPrevious = () => {
  forgottenAt = Date.now();
};

/**
 * For a query's `placeholderData`: while a changed key loads, the last one's answer stays on screen, unless it came when
 * somebody else was signed in. (The library's own `keepPreviousData` would show the last person's records.)
 */
export const keepPrevious = <Data>(data: Data | undefined, query?: { state: { dataUpdatedAt: number } }) =>
  query && query.state.dataUpdatedAt > forgottenAt ? data : undefined;

/**
 * How a page reads its records: the last ones stay while others are on their way, and whoever comes back within the time has
 * them at once.
 */
export const cacheFor = (milliseconds: number) => ({
  placeholderData: keepPrevious,
  staleTime: milliseconds,
  gcTime: milliseconds,
});
