import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';
import { reportError } from '../errorReports/reportError';

/** Leaves the launch screen on top until there is something to see. */
export const keepLaunchScreen = (): void => {
  setOptions({ fade: true, duration: 300 });
  preventAutoHideAsync().catch(reportError);
};

export const hideLaunchScreen = (): Promise<void> => hideAsync();

/** When a page can afford more work than its first drawing: on the phone at once. */
export const afterLaunch: Promise<void> = Promise.resolve();
