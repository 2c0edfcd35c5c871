import { firebaseAnalytics } from '@/platform/firebase/firebaseAnalytics';
import { IS_STAGING } from '../config';
import { runSafely } from './runSafely';

export const logFirebaseEvent = ({ event, value }: { event: string; value?: Record<string, unknown> }) => {
  if (event && !IS_STAGING) runSafely(() => firebaseAnalytics.logEvent(event, value));
};

export const setFirebaseUserProperty = ({ event, value }: { event: string; value: string | null }) => {
  if (event && !IS_STAGING) runSafely(() => firebaseAnalytics.setUserProperty(event, value));
};
