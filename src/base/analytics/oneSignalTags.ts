import { oneSignal } from '@/platform/onesignal/oneSignal';
import { runSafely } from './runSafely';

/** What the push service groups people by. */
export const addOneSignalTags = (tags?: Record<string, string>) => {
  if (tags) runSafely(() => oneSignal.addTags(tags));
};

export const addOneSignalTag = ({ key = '', value = '' }: { key?: string; value?: string }) => {
  if (key && value) addOneSignalTags({ [key]: value });
};
