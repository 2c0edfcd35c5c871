import { type GestureResponderEvent, View, type ViewProps } from 'react-native';
import { prolongPause, shouldIgnorePress } from './pressPause';

let downAt = 0;

/** A browser tells of a tap by a click, wherever the touch went, and for all windows of the app at once. */
const skipEarly = (event: MouseEvent) => {
  if ((event as PointerEvent).pointerType !== 'touch') return;
  // What a long press brings up comes under a finger that is still down.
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

/** A field that came up under the finger would select its text for it, and the next letter replace that. */
const keepSelection = (event: PointerEvent) => {
  if (event.pointerType !== 'touch') return;
  if (shouldIgnorePress({ x: event.clientX, y: event.clientY, time: event.timeStamp })) event.preventDefault();
};

addEventListener('pointerdown', keepSelection, true);

/** Nobody below hears where such a touch began, either: it is no press outside of an open panel. */
const skipStart = ({ nativeEvent }: GestureResponderEvent) =>
  (nativeEvent as { type?: string }).type === 'touchstart' &&
  shouldIgnorePress({ x: nativeEvent.pageX, y: nativeEvent.pageY, time: performance.now() });

/** In a browser gestures need no root, presses do. */
export const GestureRoot = (props: ViewProps) => <View {...props} onStartShouldSetResponderCapture={skipStart} />;
