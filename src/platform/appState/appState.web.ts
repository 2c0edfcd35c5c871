import type { AppState } from './types';

export const getAppState = (): AppState => (document.visibilityState === 'visible' ? 'active' : 'background');

export const onAppStateChange = (listener: (state: AppState) => void) => {
  const tell = () => listener(getAppState());
  document.addEventListener('visibilitychange', tell);
  return () => document.removeEventListener('visibilitychange', tell);
};
