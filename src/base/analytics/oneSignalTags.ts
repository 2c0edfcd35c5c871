import { oneSignal } from '@/platform/onesignal/oneSignal';
import { quietly } from './quietly';

/** What the push service groups people by. */
export const addOneSignalTags = (tags?: Record<string, string>) => {
  if (tags) quietly(() => oneSignal.addTags(tags));
};

export const addOneSignalTag = ({ key = '', value = '' }: { key?: string; value?: string }) => {
  if (key && value) addOneSignalTags({ [key]: value });
};
