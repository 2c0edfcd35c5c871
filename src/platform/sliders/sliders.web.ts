import type { KeyboardEvent } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';

const STEPS: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  PageDown: -10,
  PageUp: 10,
  Home: -Infinity,
  End: Infinity,
};

/** Lets the keyboard move the handle. `onStep` gets the number of steps, negative for a lower value. */
export const sliderHandleProps = (onStep: (steps: number) => void) => {
  const onKeyDown = (event: KeyboardEvent) => {
    const steps = STEPS[event.key];
    if (!steps) return;
    event.preventDefault();
    onStep(steps);
  };
  return { tabIndex: 0, onKeyDown } as ViewProps;
};

/** A finger on the track moves the handle, not the page. */
export const sliderTrackStyle = { touchAction: 'none', cursor: 'pointer' } as ViewStyle;
