import type { ReactNode } from 'react';

export type SlidingViewProps = {
  /** In points, downwards from the content's normal position. */
  shift: number;
  /** Milliseconds. */
  duration: number;
  children: ReactNode;
};
