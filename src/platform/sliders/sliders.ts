import type { ViewProps, ViewStyle } from 'react-native';

/** Lets a screen reader move the handle. `onStep` gets the number of steps, negative for a lower value. */
export const sliderHandleProps = (onStep: (steps: number) => void): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});

export const sliderTrackStyle: ViewStyle = {};
