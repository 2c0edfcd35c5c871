import { queryClient } from './queryClient';

/** Removes all data that no open page uses. A page that failed to render then loads its data again. */
export const clearUnusedQueries = () => {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    // Stores (`createStore`) must stay, even while no page uses them.
    if (query.getObserversCount() === 0 && query.gcTime !== Number.POSITIVE_INFINITY) cache.remove(query);
  }
};
