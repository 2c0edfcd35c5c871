import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { focusField } from '@/platform/keyboard/focusField';

const FIRST_TRY_MS = 100;
const RETRY_EVERY_MS = 150;
const TRIES = 10;

/**
 * Focuses a window's main field and opens the keyboard. It tries several times: until the window is open, the one below may
 * keep the focus, and one that is closing may take it back.
 */
export const useFocusOnceOpen = (isWanted = true) => {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    if (!isWanted) return;
    const ask = () => input.current && focusField(input.current);
    const timers = Array.from({ length: TRIES }, (_, turn) => setTimeout(ask, FIRST_TRY_MS + turn * RETRY_EVERY_MS));
    return () => timers.forEach(clearTimeout);
  }, [isWanted]);
  return input;
};
