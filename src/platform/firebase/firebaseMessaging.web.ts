import { getAppState } from '../appState/appState';
import { onSandboxEvent } from '../browser/onSandboxEvent';
import type { FirebaseMessaging } from './types';

const listen = (isInFront: boolean): FirebaseMessaging['onMessage'] => {
  return (listener) => {
    onSandboxEvent('push', (push) => {
      if (push.service === 'firebase' && (getAppState() === 'active') === isInFront) listener(push.message);
    });
  };
};

export const firebaseMessaging: FirebaseMessaging = {
  onMessage: listen(true),
  onBackgroundMessage: listen(false),
  getToken: async () => 'browser',
  // A browser's token never changes.
  onTokenRefresh: () => () => {},
};
