import type { GestureResponderEvent, ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isLeftOut, type Press, prolongPause } from './pressPause';

const pressOf = ({ nativeEvent }: GestureResponderEvent): Press => ({
  x: nativeEvent.pageX,
  y: nativeEvent.pageY,
  time: performance.now(),
});

/**
 * Under it gestures work, and presses that come too early are left out: they end here. Scrolling that begins with one
 * goes on, as the phone takes it over.
 */
export const GestureRoot = (props: ViewProps) => (
  <GestureHandlerRootView
    {...props}
    onStartShouldSetResponderCapture={(event) => isLeftOut(pressOf(event))}
    onResponderRelease={(event) => prolongPause(pressOf(event))}
  />
);
