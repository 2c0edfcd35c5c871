import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { LoopPath } from './loopPath';

export type LoopingViewProps = {
  /** Read when it begins to move. */
  path: LoopPath;
  /** Milliseconds of one round. */
  duration: number;
  /** False: it stands as it does at the beginning. */
  isMoving: boolean;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};
