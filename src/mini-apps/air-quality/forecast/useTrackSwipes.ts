import { useEffect, useRef } from 'react';

/** In milliseconds: a strip that rests for less is still in the same swipe. */
const SWIPE_END_MS = 400;

/** For a strip that is pushed by hand: tells of each time that it begins to move. Not every host says when a drag begins. */
export const useTrackSwipes = (report: () => void) => {
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const onScroll = () => {
    if (resting.current === undefined) report();
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      resting.current = undefined;
    }, SWIPE_END_MS);
  };
  return { onScroll, scrollEventThrottle: 100 };
};
