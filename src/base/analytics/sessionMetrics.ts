import { useEffect } from 'react';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import { device } from '@/platform/device/device';
import { addOneSignalTag } from './oneSignalTags';
import { trackForegroundTime } from './trackForegroundTime';
import { trackLaunch } from './trackLaunch';

export const useOneSignalSessionMetrics = () => {
  useEffect(() => {
    trackLaunch();
  }, []);
};

export const useSessionDurationTracking = () => {
  useEffect(() => {
    let start = Date.now();
    let wasActive = getAppState() === 'active';
    return onAppStateChange((state) => {
      const isActive = state === 'active';
      if (isActive === wasActive) return;
      wasActive = isActive;
      if (isActive) {
        start = Date.now();
        addOneSignalTag({ key: 'app_version', value: device.readableVersion });
      } else {
        trackForegroundTime(Date.now() - start);
      }
    });
  }, []);
};
