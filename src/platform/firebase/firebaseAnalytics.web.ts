import { reportCall } from '../browser/reportCall';
import type { FirebaseAnalytics } from './types';

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: (name, parameters = {}) => reportCall('firebase', name, parameters),
  setUserId: (id) => reportCall('firebase', 'setUserId', { id }),
  setUserProperty: (name, value) => reportCall('firebase', 'setUserProperty', { name, value }),
};
