import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { focusField } from '@/platform/keyboard/focusField';

const FIRST_TRY_MS = 100;
const RETRY_EVERY_MS = 150;
const TRIES = 10;

/**
 * For the field that a window is about. Until a window stands, the one below it may hold on to the focus, and one that is
 * just going takes it back there: the field asks for it, and for the keyboard, until it surely has them.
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
