import { oneSignal } from '@/platform/onesignal/oneSignal';
import { runSafely } from './runSafely';

/** What a push led to, and what it was worth. */
export const addOneSignalOutcome = ({ name = '', value = 0 }: { name?: string; value?: number }) => {
  if (name && value) runSafely(() => oneSignal.addOutcome(name, value));
};

export const addOneSignalOutcomeByName = ({ name = '' }: { name?: string }) => {
  if (name) runSafely(() => oneSignal.addOutcome(name));
};
