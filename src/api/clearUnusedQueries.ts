import { queryClient } from './queryClient';

/** Takes the answers that no open page reads out of the query cache: a page that could not be drawn asks anew. */
export const clearUnusedQueries = () => {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    // Stores are kept for good, read or not.
    if (query.getObserversCount() === 0 && query.gcTime !== Number.POSITIVE_INFINITY) cache.remove(query);
  }
};
