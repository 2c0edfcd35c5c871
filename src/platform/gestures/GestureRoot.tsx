import type { GestureResponderEvent, ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { prolongPause, shouldIgnorePress } from './pressPause';

const skipEarly = ({ nativeEvent }: GestureResponderEvent) =>
  shouldIgnorePress({ x: nativeEvent.pageX, y: nativeEvent.pageY, time: performance.now() });

/**
 * Under it gestures work, and presses that come too early are left out: they end here. Scrolling that begins with one
 * goes on, as the phone takes it over.
 */
export const GestureRoot = (props: ViewProps) => (
  <GestureHandlerRootView
    {...props}
    onStartShouldSetResponderCapture={skipEarly}
    onResponderRelease={() => prolongPause(performance.now())}
  />
);
