import { applicationId } from 'expo-application';
import { Linking } from 'react-native';
import { ExpectedError } from '../errorReports/reportError';
import { pausePresses } from '../gestures/pressPause';

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Rejects when no app takes the link. Until the other app is there, the finger may go on tapping. */
export const openLink = async (url: string): Promise<void> => {
  pausePresses();
  await Linking.openURL(url).catch((cause) => {
    throw new ExpectedError(`Nothing opens ${url}`, { cause });
  });
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Where the app's notices are switched on and off. */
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
