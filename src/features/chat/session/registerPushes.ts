import { capturePushNotificationsEnabled } from '@/base/analytics/capturePushNotificationsEnabled';
import type { ChatClient } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';

/** Asks with the system's dialog, once. A chat doesn't send users to the settings if they have refused notifications. */
const ensureNotificationPermission = async () => {
  const known = await checkPermission('notifications');
  if (known !== 'denied') return known === 'granted';
  const isAllowed = (await requestPermission('notifications')) === 'granted';
  if (isAllowed) capturePushNotificationsEnabled();
  return isAllowed;
};

/**
 * Registers the phone for push notifications about later answers, if the user allows them. Returns the function that stops
 * following the token.
 */
export const registerPushes = (client: ChatClient) => {
  const registerFirst = async () => {
    const token = (await ensureNotificationPermission()) && (await firebaseMessaging.getToken());
    if (token) await client.registerPushToken(token);
  };
  registerFirst().catch(reportError);
  return firebaseMessaging.onTokenRefresh((token) => {
    client.registerPushToken(token).catch(reportError);
  });
};
