import { useEffect } from 'react';
import { getAppState, onAppStateChange } from '@/platform/appState/appState';
import { device } from '@/platform/device/device';
import { countForegroundTime } from './foregroundTime';
import { countLaunch } from './launches';
import { addOneSignalTag } from './oneSignalTags';

export const useOneSignalSessionMetrics = () => {
  useEffect(() => {
    countLaunch();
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
        countForegroundTime(Date.now() - start);
      }
    });
  }, []);
};
