import { applicationId } from 'expo-application';
import { Linking } from 'react-native';
import { ExpectedError } from '../errorReports/reportError';

export const canOpenLink = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Rejects when no app takes the link. */
export const openLink = async (url: string): Promise<void> => {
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
