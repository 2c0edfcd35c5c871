import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';

/** Most cameras come about ten times nearer: up to here the zoom changes nothing. */
const START = 0.1;

/** Two fingers bring what the camera sees nearer. */
export const usePinchZoom = () => {
  const [zoom, setZoom] = useState(START);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) => setZoom((now) => Math.min(Math.max(now * scaleChange, START), 1)));
  return { zoom: zoom > START ? zoom : 0, pinch };
};
