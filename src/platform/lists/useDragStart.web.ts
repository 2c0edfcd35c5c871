import { useEffect, useRef } from 'react';

/** After a shorter pause, further scrolling still belongs to the same drag. */
const DRAG_END_MS = 400;

/** Browsers don't tell when a drag begins, only that the list scrolls. */
export const useDragStart = (onDrag: () => void) => {
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const onScroll = () => {
    if (resting.current === undefined) onDrag();
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      resting.current = undefined;
    }, DRAG_END_MS);
  };
  return { onScroll, scrollEventThrottle: 100 };
};
