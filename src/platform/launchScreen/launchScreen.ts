import { hideAsync, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** Leaves the launch screen on top until there is something to see. */
export const keepLaunchScreen = (): void => {
  setOptions({ fade: true, duration: 300 });
  preventAutoHideAsync().catch(() => {});
};

export const hideLaunchScreen = (): Promise<void> => hideAsync();
