import { useEffect, useRef, useState } from 'react';

/**
 * Counts a window's openings: with the count as its key, each begins afresh, and nothing that an earlier one still waits
 * for reaches it.
 */
export const useTurn = (visible: boolean) => {
  const [wasVisible, setWasVisible] = useState(false);
  const [turn, setTurn] = useState(0);
  if (wasVisible !== visible) {
    setWasVisible(visible);
    if (visible) setTurn(turn + 1);
  }
  return turn;
};

/** For after a wait: whether somebody still looks at the window. */
export const useIsStillOpen = (visible: boolean) => {
  const isOpen = useRef(visible);
  useEffect(() => {
    isOpen.current = visible;
    return () => {
      isOpen.current = false;
    };
  }, [visible]);
  return () => isOpen.current;
};
