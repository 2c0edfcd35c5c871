import { StyleSheet } from 'react-native';
import type { VideoFrameProps } from './types';

/** With `#t=1` the browser shows the frame at one second. */
export const VideoFrame = ({ uri, style }: VideoFrameProps) => {
  const { width, height } = StyleSheet.flatten(style);
  return (
    <video
      src={`${uri}#t=1`}
      preload="metadata"
      muted
      playsInline
      aria-hidden
      style={{ display: 'block', width: Number(width), height: Number(height), objectFit: 'cover' }}
    />
  );
};
