import { getAnalytics, logEvent, setUserId, setUserProperty } from '@react-native-firebase/analytics';
import { hasFirebase } from './hasFirebase';
import type { FirebaseAnalytics } from './types';

export const firebaseAnalytics: FirebaseAnalytics = {
  logEvent: (name, parameters) => {
    if (hasFirebase()) logEvent(getAnalytics(), name, parameters);
  },
  setUserId: (id) => {
    if (hasFirebase()) setUserId(getAnalytics(), id);
  },
  setUserProperty: (name, value) => {
    if (hasFirebase()) setUserProperty(getAnalytics(), name, value);
  },
};
