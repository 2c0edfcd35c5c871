import type { ViewProps, ViewStyle } from 'react-native';

/** A screen reader moves the handle by a swipe: `onStep` gets how many steps, and which way. */
export const sliderHandleProps = (onStep: (steps: number) => void): ViewProps => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1),
});

export const sliderTrackStyle: ViewStyle = {};
