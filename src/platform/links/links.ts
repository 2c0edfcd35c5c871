import { applicationId } from 'expo-application';
import { Linking } from 'react-native';
import { ExpectedError } from '../errorReports/reportError';
import { pausePresses } from '../gestures/pressPause';

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Rejects if no app takes the link. Presses pause, as the user may keep tapping until the other app appears. */
export const openLink = async (url: string): Promise<void> => {
  pausePresses();
  await Linking.openURL(url).catch((cause) => {
    throw new ExpectedError(`Nothing opens ${url}`, { cause });
  });
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Opens the system's settings for the app's notifications. */
export const openNotificationSettings = (): Promise<void> =>
  Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
  ]).catch(openAppSettings);

/** The link that started the app. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

/** Links that are opened while the app runs. */
export const onLink = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};
