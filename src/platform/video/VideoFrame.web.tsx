import { StyleSheet } from 'react-native';
import type { VideoFrameProps } from './types';

/** The browser shows the frame at the moment that the address names. */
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
