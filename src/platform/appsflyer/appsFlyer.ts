import sdk from 'react-native-appsflyer';
import type { AppsFlyer } from './types';

export const appsFlyer: AppsFlyer = {
  start: async ({ devKey, appId }) => {
    await sdk.initSdk({
      devKey,
      appId,
      isDebug: false,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 10,
    });
  },
  logEvent: async (name, values) => {
    await sdk.logEvent(name, values);
  },
  onDeepLink: (listener) => sdk.onDeepLink(listener),
};
