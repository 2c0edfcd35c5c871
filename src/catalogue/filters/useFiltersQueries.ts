import { useLayoutEffect, useRef, useState } from 'react';
import { parseFiltersQuery } from './filtersQuery';
import { type FiltersState, pendingQueries, startFilters, syncWithRoute } from './filtersState';

type Options = {
  /** The route's parameter that holds the filters. */
  queryParam?: string;
  /** Must write the route's parameter, at once or after scrolling. */
  onChangeQueries: (query: string) => void;
};

/** The filters of a listing, kept in its route. */
export const useFiltersQueries = ({ queryParam = '', onChangeQueries }: Options) => {
  const [state, setState] = useState(() => startFilters(queryParam));
  if (state.applied !== queryParam) setState(syncWithRoute(state, queryParam));

  // A step may run late, after the page has scrolled: it must start from the latest state.
  const latest = useRef(state);
  useLayoutEffect(() => {
    latest.current = state;
  }, [state]);

  const update = (step: (state: FiltersState) => FiltersState) => {
    const before = latest.current;
    const after = step(before);
    latest.current = after;
    setState(after);
    const text = after.asked.at(-1);
    if (text !== undefined && after.asked.length > before.asked.length) onChangeQueries(text);
  };

  return {
    /** The applied filters, for fetching the results. */
    filtersQueries: parseFiltersQuery(queryParam),
    /** The filters with unconfirmed picks, for fetching the options and the count. */
    filtersQueriesState: pendingQueries(state),
    state,
    update,
  };
};

export type ListingFilters = ReturnType<typeof useFiltersQueries>;
