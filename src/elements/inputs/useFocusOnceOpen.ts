import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';

const FIRST = 100;
const APART = 150;
const TRIES = 10;

/**
 * For the field that a window is about. Until a window stands, the one below it may hold on to the focus, and one that is
 * just going takes it back there: the field asks for it until it has it.
 */
export const useFocusOnceOpen = () => {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timers = Array.from({ length: TRIES }, (_, turn) =>
      setTimeout(
        () => {
          if (!input.current?.isFocused()) input.current?.focus();
        },
        FIRST + turn * APART,
      ),
    );
    return () => timers.forEach(clearTimeout);
  }, []);
  return input;
};
