import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import type { FirebaseAnalytics } from './types';

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: (name, parameters = {}) => sendCallToSandbox('firebase', name, parameters),
  setUserId: (id) => sendCallToSandbox('firebase', 'setUserId', { id }),
  setUserProperty: (name, value) => sendCallToSandbox('firebase', 'setUserProperty', { name, value }),
};
