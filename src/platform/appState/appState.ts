/*
 * Reports the app's state as one of three values: whatever React Native calls neither `active` nor
 * `inactive`, such as `unknown`, becomes `background`.
 */
import { AppState as System } from 'react-native';
import type { AppState } from './types';

const known = (state: string): AppState => (state === 'active' || state === 'inactive' ? state : 'background');

export const getAppState = (): AppState => known(System.currentState);

export const onAppStateChange = (listener: (state: AppState) => void) => {
  const subscription = System.addEventListener('change', (state) => listener(known(state)));
  return () => subscription.remove();
};
