import { queryOptions } from '@tanstack/react-query';
import { queryClient } from './queryClient';

type Settings<State> = {
  /** The entry's key in the query cache. */
  key: string;
  empty: State;
  /** Reads the state that the phone has stored, if any. */
  restore?: () => Promise<State | undefined>;
};

/**
 * Creates a state that many screens share. It lives in the query cache, and changes only through `set` and `reset`. When the user
 * changes, it is dropped and restored again, unless its key is in `STATE` of `clearUserQueries`. Screens read it with
 * `useQuery(store.query)`.
 */
export const createStore = <State extends object>({ key, empty, restore }: Settings<State>) => {
  const queryKey = [key];
  queryClient.setQueryDefaults(queryKey, { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY });

  const get = () => queryClient.getQueryData<State>(queryKey) ?? empty;

  const write = (state: State) => {
    // Otherwise a first read that is still running would overwrite the new state.
    queryClient.cancelQueries({ queryKey, exact: true });
    queryClient.setQueryData(queryKey, state);
    return state;
  };

  const query = queryOptions({ queryKey, queryFn: async () => (await restore?.()) ?? get() });

  return {
    query,
    /** The state, restored first if necessary. */
    read: () => queryClient.ensureQueryData(query),
    /** The state, or `empty` as long as it hasn't been restored. */
    get,
    /** Merges the given fields into the state. */
    set: (part: Partial<State>) => write({ ...get(), ...part }),
    reset: () => write(empty),
  };
};
