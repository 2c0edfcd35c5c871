import type { ViewProps } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { isPaused } from './pressPause';

/** Under it gestures work, and presses that come too early are left out. */
export const GestureRoot = (props: ViewProps) => (
  <GestureHandlerRootView {...props} onStartShouldSetResponderCapture={() => isPaused(performance.now())} />
);
