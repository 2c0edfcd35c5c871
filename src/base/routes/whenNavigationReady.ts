import { navigationRef } from './navigation';

/** Runs a navigation step at once, or after the app's first page was rendered. */
export const whenNavigationReady = (move: () => void) => {
  if (navigationRef.isReady()) return move();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    move();
  });
};
