import { navigationRef } from './navigation';

/** What leads to a page while the app is still starting waits for the first page. */
export const whenNavigationReady = (move: () => void) => {
  if (navigationRef.isReady()) return move();
  const stop = navigationRef.addListener('ready', () => {
    stop();
    move();
  });
};
