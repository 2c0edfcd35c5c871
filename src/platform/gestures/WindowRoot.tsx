import { useLayoutEffect } from 'react';
import type { ViewProps } from 'react-native';
import { GestureRoot } from './GestureRoot';
import { pausePresses } from './pressPause';

/** Of the system's own animation. */
const FADE_MS = 300;

type Props = ViewProps & {
  /** How long the window moves before it stands, in milliseconds. */
  standsIn?: number;
};

/** Stands around all that a window of its own draws: its touches don't pass the app's root. */
export const WindowRoot = ({ standsIn = FADE_MS, ...props }: Props) => {
  // Before the window is on the screen.
  useLayoutEffect(() => pausePresses(standsIn), []);
  return <GestureRoot {...props} />;
};
