import {
  ANDROID_APP_ID,
  APPSFLYER_DEV_KEY,
  ENV,
  IS_APPSFLYER_ANALYTICS_DISABLED,
  IS_DEV,
  IS_TIKTOK_ANALYTICS_DISABLED,
  ONESIGNAL_KEY,
  SENTRY_DSN,
  TIKTOK_ANDROID_APP_ID,
  TIKTOK_ANDROID_SECRET_KEY,
} from '@/base/config';
import { appsFlyer } from '@/platform/appsflyer/appsFlyer';
import { device } from '@/platform/device/device';
import { startErrorReports } from '@/platform/errorReports/errorReports';
import { reportError } from '@/platform/errorReports/reportError';
import { facebookEvents } from '@/platform/facebook/facebookEvents';
import { silenceMotionWarnings } from '@/platform/motion/silenceMotionWarnings';
import { oneSignal } from '@/platform/onesignal/oneSignal';
import { tikTokBusiness } from '@/platform/tiktok/tikTokBusiness';
import { receiveChatPushes } from '../notifications/receiveChatPushes';

const initErrorReports = () => {
  if (IS_DEV) return;
  startErrorReports({
    dsn: SENTRY_DSN,
    release: `${device.applicationName}@${device.readableVersion}`,
    dist: device.buildNumber,
    environment: `ANDROID ${ENV}`,
    ignoredMessages: [
      'Network request failed',
      'Network Error',
      'Failed to fetch',
      'fetch failed',
      'Failed to write value',
      'CancelledError',
    ],
  });
};

const initOneSignal = () => {
  if (ONESIGNAL_KEY) oneSignal.start(ONESIGNAL_KEY, { isVerbose: IS_DEV });
};

const initTikTokSdk = async () => {
  if (!TIKTOK_ANDROID_APP_ID || !TIKTOK_ANDROID_SECRET_KEY || IS_TIKTOK_ANALYTICS_DISABLED) return;
  await tikTokBusiness.start({
    applicationId: ANDROID_APP_ID,
    tikTokAppId: TIKTOK_ANDROID_APP_ID,
    secretKey: TIKTOK_ANDROID_SECRET_KEY,
  });
};

const initAppsFlyer = async () => {
  if (IS_APPSFLYER_ANALYTICS_DISABLED) return;
  await appsFlyer.start({ devKey: APPSFLYER_DEV_KEY, appId: ANDROID_APP_ID });
};

/** Call it once, before the first render. A service that fails to start must not keep the app from starting. */
export const startServices = () => {
  for (const start of [
    initErrorReports,
    initOneSignal,
    facebookEvents.start,
    initTikTokSdk,
    initAppsFlyer,
    receiveChatPushes,
  ]) {
    Promise.resolve().then(start).catch(reportError);
  }
  silenceMotionWarnings();
};
