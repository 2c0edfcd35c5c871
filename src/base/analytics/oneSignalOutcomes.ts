import { oneSignal } from '@/platform/onesignal/oneSignal';
import { quietly } from './quietly';

/** What a push led to, and what it was worth. */
export const addOneSignalOutcome = ({ name = '', value = 0 }: { name?: string; value?: number }) => {
  if (name && value) quietly(() => oneSignal.addOutcome(name, value));
};

export const addOneSignalOutcomeByName = ({ name = '' }: { name?: string }) => {
  if (name) quietly(() => oneSignal.addOutcome(name));
};
