import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import { reportError } from '../errorReports/reportError';

/** Keeps the launch screen until `hideLaunchScreen` is called. */
export const keepLaunchScreen = (): void => {
  setOptions({ fade: true, duration: 300 });
  preventAutoHideAsync().catch(reportError);
};

export const hideLaunchScreen = (): Promise<void> => hideAsync();

/** Resolves when a page can do more than its first render: on the phone at once. */
export const afterLaunch: Promise<void> = Promise.resolve();
