import { useEffect, useRef } from 'react';
import type { TextInput } from 'react-native';
import { SLIDE_IN } from '@/elements/modal/useModalFade';

/** For the field that a window is about. Until it stands, the window below it holds on to the focus. */
export const useFocusOnceOpen = () => {
  const input = useRef<TextInput>(null);
  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), SLIDE_IN + 50);
    return () => clearTimeout(timer);
  }, []);
  return input;
};
