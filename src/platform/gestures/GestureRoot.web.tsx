import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';
import { isPaused } from './pressPause';

/** A browser tells of a tap by a click, wherever the touch went. */
const skipPaused = (event: MouseEvent) => {
  if ((event as PointerEvent).pointerType !== 'touch' || !isPaused(event.timeStamp)) return;
  event.stopPropagation();
  event.preventDefault();
};

/** In a browser gestures need no root; it only leaves out presses that come too early. */
export const GestureRoot = (props: ViewProps) => {
  useEffect(() => {
    addEventListener('click', skipPaused, true);
    return () => removeEventListener('click', skipPaused, true);
  }, []);

  return <View {...props} />;
};
