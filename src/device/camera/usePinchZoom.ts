import { useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';

/** The zoom goes up to 1, which is about ten times on most cameras. So a tenth stands for no zoom. */
const START = 0.1;

/** Zooms the camera with two fingers. */
export const usePinchZoom = () => {
  const [zoom, setZoom] = useState(START);
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) => setZoom((now) => Math.min(Math.max(now * scaleChange, START), 1)));
  return { zoom: zoom > START ? zoom : 0, pinch };
};
