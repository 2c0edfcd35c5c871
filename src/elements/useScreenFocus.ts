import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

const nothing = () => {};

/**
 * Whether the screen is in front. `refetch` then runs on each return to it, as long as `mayRefetch` is set: a query says
 * there whether it has fetched since the screen was opened.
 */
export const useScreenFocus = (
  refetch: () => unknown = nothing,
  mayRefetch = true,
  onUnMount: () => void = nothing,
) => {
  const isFocused = useIsFocused();
  const [isScreenFocused, setScreenFocused] = useState(false);
  const leave = useEffectEvent(onUnMount);

  useEffect(() => {
    if (!isFocused) return;
    setScreenFocused(true);
    return () => {
      setScreenFocused(false);
      leave();
    };
  }, [isFocused]);

  useEffect(() => {
    if (isScreenFocused && mayRefetch) refetch();
  }, [isScreenFocused, mayRefetch, refetch]);

  return { isScreenFocused };
};
