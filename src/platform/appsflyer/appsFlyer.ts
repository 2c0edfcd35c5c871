import sdk from 'react-native-appsflyer';
import type { AppsFlyer, DeepLinkData } from './types';

/** Links that were reported before the app listens, such as the one that launched it or led to its installation. */
let early: DeepLinkData[] = [];
let stopKeeping = () => {};

export const appsFlyer: AppsFlyer = {
  start: async ({ devKey, appId }) => {
    stopKeeping = sdk.onDeepLink((event) => early.push(event));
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
  onDeepLink: (listener) => {
    stopKeeping();
    const stop = sdk.onDeepLink(listener);
    for (const event of early) listener(event);
    early = [];
    return stop;
  },
};
