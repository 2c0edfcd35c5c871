import { oneSignal } from '@/platform/onesignal/oneSignal';
import { runSafely } from './runSafely';

/** Tells OneSignal about an action that a push notification has led to, and its value. */
export const addOneSignalOutcome = ({ name = '', value = 0 }: { name?: string; value?: number }) => {
  if (name && value) runSafely(() => oneSignal.addOutcome(name, value));
};

export const addOneSignalOutcomeByName = ({ name = '' }: { name?: string }) => {
  if (name) runSafely(() => oneSignal.addOutcome(name));
};
