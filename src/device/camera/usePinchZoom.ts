import { useRef, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';

/** Most cameras come about ten times nearer: up to here the zoom changes nothing. */
const START = 0.1;

/** Two fingers bring what the camera sees nearer. */
export const usePinchZoom = () => {
  const [zoom, setZoom] = useState(0);
  const before = useRef(START);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(() => {
      before.current = Math.max(zoom, START);
    })
    .onUpdate(({ scale }) => {
      const next = Math.min(before.current * scale, 1);
      setZoom(next > START ? next : 0);
    });
  return { zoom, pinch };
};
