import { useEffect } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { runSafely } from '@/base/analytics/runSafely';
import { IS_POST_HOG_DISABLED } from '@/base/config';
import { storedRecord } from '@/platform/storage/storedRecord';

const isCaptured = storedRecord('APP_INSTALLED_CAPTURED', false);

const captureInstall = async () => {
  if (await isCaptured.read()) return;
  await captureAnalyticsEvent('app_installed');
  await isCaptured.write(true);
};

/** Sends the installation event to PostHog, once. */
export const useAppInstalledEvent = () => {
  useEffect(() => {
    if (!IS_POST_HOG_DISABLED) runSafely(captureInstall);
  }, []);
};
