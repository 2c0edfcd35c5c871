import { triggerHaptic } from '@/platform/haptics/triggerHaptic';

/** Haptic feedback, by purpose. */
export const haptics = {
  buttonPress: () => triggerHaptic('impactLight'),
  softTap: () => triggerHaptic('soft'),
  selectionChange: () => triggerHaptic('selection'),
  confirm: () => triggerHaptic('impactMedium'),
  destructive: () => triggerHaptic('impactMedium'),
  success: () => triggerHaptic('notificationSuccess'),
  warning: () => triggerHaptic('notificationWarning'),
  error: () => triggerHaptic('notificationError'),
  newItem: () => {
    triggerHaptic('selection');
    setTimeout(() => triggerHaptic('impactLight'), 80);
  },
};
