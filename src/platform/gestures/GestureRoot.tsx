import type { GestureResponderEvent, ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { prolongPause, shouldIgnorePress } from './pressPause';

/** `timestamp` has the clock of `performance.now()`. It is the time of the touch itself, which a busy app hears of later. */
const skipEarly = ({ nativeEvent }: GestureResponderEvent) =>
  shouldIgnorePress({ x: nativeEvent.pageX, y: nativeEvent.pageY, time: nativeEvent.timestamp });

/**
 * The root that gestures need. It also ignores presses that come too early (see `pressPause`). Scrolling that starts with one
 * still works, as the system handles it.
 */
export const GestureRoot = (props: ViewProps) => (
  <GestureHandlerRootView
    {...props}
    onStartShouldSetResponderCapture={skipEarly}
    onResponderRelease={({ nativeEvent }) => prolongPause(nativeEvent.timestamp)}
  />
);
