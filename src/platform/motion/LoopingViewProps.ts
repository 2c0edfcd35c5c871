import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { LoopPath } from './loopPath';

export type LoopingViewProps = {
  /** Only read when the animation starts. */
  path: LoopPath;
  /** Milliseconds of one round. */
  duration: number;
  /** If false, the view stays where the path starts. */
  isMoving: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};
