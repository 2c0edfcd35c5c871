import { incrementBadge } from '@/entries/chatBadge';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';
import type { FirebaseMessage } from '@/platform/firebase/types';
import { showNotification } from '@/platform/localNotifications/localNotifications';
import { streamedAnswerNotification } from './streamedAnswerNotification';

/** Shows a notification for a message that has arrived from Firebase. */
const sendFirebaseNotification = async (message: FirebaseMessage) => {
  const notification = streamedAnswerNotification(message);
  if (!notification) return;
  await showNotification(notification);
  incrementBadge();
};

/** Call it while the app's code loads: Android can start the app for a push without rendering anything. */
export const receiveChatPushes = () => {
  firebaseMessaging.onMessage(sendFirebaseNotification);
  firebaseMessaging.onBackgroundMessage(sendFirebaseNotification);
};
