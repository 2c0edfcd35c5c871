import { View, type ViewProps } from 'react-native';
import { isLeftOut, prolongPause } from './pressPause';

/** A browser tells of a tap by a click, wherever the touch went, and for all windows of the app at once. */
const skipEarly = (event: MouseEvent) => {
  if ((event as PointerEvent).pointerType !== 'touch') return;
  if (!isLeftOut({ x: event.clientX, y: event.clientY, time: event.timeStamp })) return;
  prolongPause(event.timeStamp);
  event.stopPropagation();
  event.preventDefault();
};

addEventListener('click', skipEarly, true);

/** In a browser gestures need no root. */
export const GestureRoot = (props: ViewProps) => <View {...props} />;
