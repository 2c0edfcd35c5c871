import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';
import { reportError } from '../errorReports/reportError';
import type { Haptic } from './types';

const play: Record<Haptic, () => Promise<void>> = {
  impactLight: () => impactAsync(ImpactFeedbackStyle.Light),
  impactMedium: () => impactAsync(ImpactFeedbackStyle.Medium),
  soft: () => impactAsync(ImpactFeedbackStyle.Soft),
  selection: selectionAsync,
  notificationSuccess: () => notificationAsync(NotificationFeedbackType.Success),
  notificationWarning: () => notificationAsync(NotificationFeedbackType.Warning),
  notificationError: () => notificationAsync(NotificationFeedbackType.Error),
};

/** Does nothing on a phone that can't vibrate or isn't allowed to. */
export const triggerHaptic = (kind: Haptic) => {
  play[kind]().catch(reportError);
};
