import { useEffect, useRef } from 'react';

/** After a shorter pause, further scrolling still belongs to the same swipe. */
const SWIPE_END_MS = 400;

/**
 * Calls `track` once for each swipe of a horizontal list. It relies on `onScroll`, as browsers don't tell when a drag begins.
 */
export const useTrackSwipes = (track: () => void) => {
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const onScroll = () => {
    if (resting.current === undefined) track();
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      resting.current = undefined;
    }, SWIPE_END_MS);
  };
  return { onScroll, scrollEventThrottle: 100 };
};
