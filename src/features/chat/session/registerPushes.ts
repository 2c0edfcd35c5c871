import {
  checkNotificationsPermissions,
  requestNotificationsPermissions,
} from '@/device/permissions/notificationsPermissions';
import type { ChatClient } from '@/platform/chat/types';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';

/** Lets the service reach the phone with answers that come later, if the person wants notices. */
export const registerPushes = async (client: ChatClient) => {
  const asked = await checkNotificationsPermissions();
  const { enabled } = asked.enabled ? asked : await requestNotificationsPermissions();
  const token = enabled && (await firebaseMessaging.getToken());
  if (token) await client.registerPushToken(token);
};
