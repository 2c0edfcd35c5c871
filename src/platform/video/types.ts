import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';

export type VideoFrameProps = { uri: string; style: Pick<ImageStyle, 'width' | 'height'> };

export type LoopingVideoProps = {
  uri: string;
  /** If false, the video is paused. */
  isMoving: boolean;
  style?: StyleProp<ViewStyle>;
};
