import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import type { Haptic } from './types';

/** Milliseconds of vibration and of rest, in turn. */
const PATTERNS: Record<Haptic, number[]> = {
  impactLight: [40],
  impactMedium: [50],
  soft: [35],
  selection: [50],
  notificationSuccess: [40, 100, 40],
  notificationWarning: [50, 100, 50],
  notificationError: [60, 100, 60, 100, 60],
};

export const triggerHaptic = (kind: Haptic) => {
  sendCallToSandbox('haptics', kind);
  // Before the first touch the browser refuses to vibrate, and logs a warning.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(PATTERNS[kind]);
};
