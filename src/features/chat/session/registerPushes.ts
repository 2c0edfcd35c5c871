import { capturePushNotificationsEnabled } from '@/base/analytics/capturePushNotificationsEnabled';
import type { ChatClient } from '@/platform/chat/types';
import { reportError } from '@/platform/errorReports/reportError';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';
import { checkPermission, requestPermission } from '@/platform/permissions/permissions';

/** The phone's own question, once: whoever has refused notices isn't sent to the settings by a chat. */
const ensureNotificationPermission = async () => {
  const known = await checkPermission('notifications');
  if (known !== 'denied') return known === 'granted';
  const isAllowed = (await requestPermission('notifications')) === 'granted';
  if (isAllowed) capturePushNotificationsEnabled();
  return isAllowed;
};

/** Lets the service reach the phone with later answers, if the person wants notices. Gives back what ends it. */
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
