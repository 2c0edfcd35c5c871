import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { hasFirebase } from './hasFirebase';
import type { FirebaseMessaging } from './types';

export const firebaseMessaging: FirebaseMessaging = {
  onMessage: (listener) => {
    if (hasFirebase()) onMessage(getMessaging(), listener);
  },
  onBackgroundMessage: (listener) => {
    if (hasFirebase()) setBackgroundMessageHandler(getMessaging(), listener);
  },
  getToken: async () => (hasFirebase() ? getToken(getMessaging()) : null),
  onTokenRefresh: (listener) => (hasFirebase() ? onTokenRefresh(getMessaging(), listener) : () => {}),
};
