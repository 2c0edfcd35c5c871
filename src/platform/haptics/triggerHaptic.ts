import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from 'expo-haptics';
import { device } from '../device/device';
import { reportError } from '../errorReports/reportError';
import type { Haptic } from './types';

/** The API level of Android 12. From there on, `notificationAsync` ignores the phone's setting for touch feedback. */
const ANDROID_12 = 31;

const notify = (type: NotificationFeedbackType, effect: AndroidHaptics) =>
  device.apiLevel < ANDROID_12 ? notificationAsync(type) : performAndroidHapticsAsync(effect);

const play: Record<Haptic, () => Promise<void>> = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  soft: () => impactAsync(ImpactFeedbackStyle.Soft),
  selection: selectionAsync,
  notificationSuccess: () => notify(NotificationFeedbackType.Success, AndroidHaptics.Confirm),
  notificationWarning: () => notify(NotificationFeedbackType.Warning, AndroidHaptics.Reject),
  notificationError: () => notify(NotificationFeedbackType.Error, AndroidHaptics.Reject),
};

/** Does nothing on a phone that can't vibrate or isn't allowed to. */
export const triggerHaptic = (kind: Haptic) => {
  play[kind]().catch(reportError);
};
