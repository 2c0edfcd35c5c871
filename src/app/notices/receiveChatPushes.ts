import { incrementBadge } from '@/entries/chatBadge';
import { firebaseMessaging } from '@/platform/firebase/firebaseMessaging';
import type { FirebaseMessage } from '@/platform/firebase/types';
import { showNotice } from '@/platform/localNotices/localNotices';
import { streamedAnswerNotice } from './streamedAnswerNotice';

/** Shows a notification for a message that has arrived from Firebase. */
const sendFirebaseNotification = async (message: FirebaseMessage) => {
  const notice = streamedAnswerNotice(message);
  if (!notice) return;
  await showNotice(notice);
  incrementBadge();
};

/** Call it while the app's code loads: Android can start the app for a push without rendering anything. */
export const receiveChatPushes = () => {
  firebaseMessaging.onMessage(sendFirebaseNotification);
  firebaseMessaging.onBackgroundMessage(sendFirebaseNotification);
};
