import { useLayoutEffect } from 'react';
import type { ViewProps } from 'react-native';
import { GestureRoot } from './GestureRoot';
import { pausePresses } from './pressPause';

/** Duration of the system's own animation. */
const FADE_MS = 300;

type Props = ViewProps & {
  /** Duration of the window's opening animation, in milliseconds. */
  openingMs?: number;
};

/** The `GestureRoot` of a window, whose touches don't reach the root of the app. */
export const WindowRoot = ({ openingMs = FADE_MS, ...props }: Props) => {
  // A layout effect runs before the window is visible.
  useLayoutEffect(() => pausePresses(openingMs), []);
  return <GestureRoot {...props} />;
};
