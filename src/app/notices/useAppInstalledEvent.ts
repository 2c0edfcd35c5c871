import { useEffect } from 'react';
import { captureAnalyticsEvent } from '@/base/analytics/captureAnalyticsEvent';
import { quietly } from '@/base/analytics/quietly';
import { IS_POST_HOG_DISABLED } from '@/base/config';
import { keyValueStore } from '@/platform/storage/keyValueStore';

const CAPTURED = 'APP_INSTALLED_CAPTURED';

const captureInstall = async () => {
  if ((await keyValueStore.getItem(CAPTURED)) === 'true') return;
  await captureAnalyticsEvent('app_installed');
  await keyValueStore.setItem(CAPTURED, 'true');
};

/** Tells product analytics of the installation, once. */
export const useAppInstalledEvent = () => {
  useEffect(() => {
    if (!IS_POST_HOG_DISABLED) quietly(captureInstall);
  }, []);
};
