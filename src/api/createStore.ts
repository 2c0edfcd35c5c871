import { queryOptions } from '@tanstack/react-query';
import { queryClient } from './queryClient';

type Settings<State> = {
  /** The entry's key in the query cache. */
  key: string;
  empty: State;
  /** What the phone has kept of it, if anything. */
  restore?: () => Promise<State | undefined>;
};

/**
 * A record that many screens share. It lives in the query cache, read once and from then on changed by `set` alone.
 * Screens read it with `useQuery(store.query)`.
 */
export const createStore = <State extends object>({ key, empty, restore }: Settings<State>) => {
  const queryKey = [key];
  queryClient.setQueryDefaults(queryKey, { staleTime: Number.POSITIVE_INFINITY, gcTime: Number.POSITIVE_INFINITY });

  const get = () => queryClient.getQueryData<State>(queryKey) ?? empty;

  const write = (state: State) => {
    // A first read that is still under way must not come in over this.
    queryClient.cancelQueries({ queryKey, exact: true });
    queryClient.setQueryData(queryKey, state);
    return state;
  };

  const query = queryOptions({ queryKey, queryFn: async () => (await restore?.()) ?? get() });

  return {
    query,
    /** The record, read first if no screen has asked for it yet. */
    read: () => queryClient.ensureQueryData(query),
    /** The record, or the empty one as long as nothing has been read. */
    get,
    /** Lays the given fields over the record. */
    set: (part: Partial<State>) => write({ ...get(), ...part }),
    reset: () => write(empty),
  };
};
