import { useLayoutEffect, useRef, useState } from 'react';
import { parseFiltersQuery } from './filtersQuery';
import { type FiltersState, pendingQueries, startFilters, syncWithRoute } from './filtersState';

type Options = {
  /** The route's parameter. */
  queryParam?: string;
  /** Writes the route's parameter, at once or after a scroll. */
  onChangeQueries: (query: string) => void;
};

/** The filters of a listing, kept in its route. */
export const useFiltersQueries = ({ queryParam = '', onChangeQueries }: Options) => {
  const [state, setState] = useState(() => startFilters(queryParam));
  if (state.applied !== queryParam) setState(syncWithRoute(state, queryParam));

  // A step may come late, after the page has scrolled: it starts from what is true by then.
  const latest = useRef(state);
  useLayoutEffect(() => {
    latest.current = state;
  }, [state]);

  const move = (step: (state: FiltersState) => FiltersState) => {
    const before = latest.current;
    const after = step(before);
    latest.current = after;
    setState(after);
    const text = after.asked.at(-1);
    if (text !== undefined && after.asked.length > before.asked.length) onChangeQueries(text);
  };

  return {
    /** Applied: the results are fetched with these. */
    filtersQueries: parseFiltersQuery(queryParam),
    /** With what is picked but not confirmed: the options and the count are fetched with these. */
    filtersQueriesState: pendingQueries(state),
    state,
    move,
  };
};

export type ListingFilters = ReturnType<typeof useFiltersQueries>;
