import { type GestureResponderEvent, View, type ViewProps } from 'react-native';
import { prolongPause, shouldIgnorePress } from './pressPause';

let downAt = 0;

/** In a browser each tap ends with a `click`, and one listener gets those of all windows of the app. */
const skipEarly = (event: MouseEvent) => {
  if ((event as PointerEvent).pointerType !== 'touch') return;
  // A long press may have opened something below the finger: what counts is when the finger came down.
  const time = Math.min(downAt, event.timeStamp);
  if (!shouldIgnorePress({ x: event.clientX, y: event.clientY, time })) return;
  prolongPause(event.timeStamp);
  event.stopPropagation();
  event.preventDefault();
};

addEventListener(
  'touchstart',
  ({ timeStamp }) => {
    downAt = timeStamp;
  },
  { capture: true, passive: true },
);
addEventListener('click', skipEarly, true);

/** Otherwise an ignored tap on a text field would select its text, and the next letter would replace it. */
const keepSelection = (event: PointerEvent) => {
  if (event.pointerType !== 'touch') return;
  if (shouldIgnorePress({ x: event.clientX, y: event.clientY, time: event.timeStamp })) event.preventDefault();
};

addEventListener('pointerdown', keepSelection, true);

/** Hides the start of an ignored touch as well, or it would count as a press outside of an open panel. */
const skipStart = ({ nativeEvent }: GestureResponderEvent) =>
  (nativeEvent as { type?: string }).type === 'touchstart' &&
  shouldIgnorePress({ x: nativeEvent.pageX, y: nativeEvent.pageY, time: nativeEvent.timestamp });

/** In a browser gestures need no root, presses do. */
export const GestureRoot = (props: ViewProps) => <View {...props} onStartShouldSetResponderCapture={skipStart} />;
