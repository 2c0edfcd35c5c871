import { useEffect, useRef } from 'react';

/** In milliseconds: a strip that rests for less is still in the same swipe. */
const REST = 400;

/** For a strip that is pushed by hand: tells of each time that it begins to move. Not every host says when a drag begins. */
export const useSwipes = (report: () => void) => {
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const onScroll = () => {
    if (resting.current === undefined) report();
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      resting.current = undefined;
    }, REST);
  };
  return { onScroll, scrollEventThrottle: 100 };
};
