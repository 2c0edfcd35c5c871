import type { ReactNode } from 'react';

export type SlidingViewProps = {
  /** Points down from where the content stands by itself. */
  shift: number;
  /** Milliseconds. */
  duration: number;
  children: ReactNode;
};
