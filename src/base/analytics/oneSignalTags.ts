import { oneSignal } from '@/platform/onesignal/oneSignal';
import { runSafely } from './runSafely';

/** OneSignal selects the recipients of push notifications by these tags. */
export const addOneSignalTags = (tags?: Record<string, string>) => {
  if (tags) runSafely(() => oneSignal.addTags(tags));
};

export const addOneSignalTag = ({ key = '', value = '' }: { key?: string; value?: string }) => {
  if (key && value) addOneSignalTags({ [key]: value });
};
