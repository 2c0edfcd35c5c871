/*
 * Derives the app's state from the page's visibility, so here it is `active` or `background`,
 * never `inactive`.
 */
import type { AppState } from './types';

export const getAppState = (): AppState => (document.visibilityState === 'visible' ? 'active' : 'background');

export const onAppStateChange = (listener: (state: AppState) => void) => {
  const notify = () => listener(getAppState());
  document.addEventListener('visibilitychange', notify);
  return () => document.removeEventListener('visibilitychange', notify);
};
