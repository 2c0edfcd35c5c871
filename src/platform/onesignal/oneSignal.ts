/*
 * Passes the app's push calls on to the OneSignal SDK. `start` must come first: until it has set
 * the shared `isStarted` flag, the other methods do nothing, or answer with null or an empty
 * unsubscribe function. Notifications from the SDK's events are reduced to the app's own shape
 * before a listener gets them.
 */
import {
  LogLevel,
  type NotificationClickEvent,
  type NotificationWillDisplayEvent,
  OneSignal,
  type OSNotification,
} from 'react-native-onesignal';
import { untilAppReturns } from '../waiting/untilAppReturns';
import type { OneSignalService, PushNotification } from './types';

/** Any call before `initialize` crashes the app. */
let isStarted = false;

/**
 * Spreading a missing `additionalData` gives an empty object, so listeners can read `data` without
 * a check.
 */
const toNotification = ({ title, body, additionalData }: OSNotification): PushNotification => ({
  title,
  body,
  data: { ...additionalData },
});

export const oneSignal: OneSignalService = {
  start: (appId, { isVerbose }) => {
    if (isVerbose) OneSignal.Debug.setLogLevel(LogLevel.Verbose);
    OneSignal.setConsentRequired(false);
    OneSignal.initialize(appId);
    // Set last, so the flag stays false if `initialize` throws.
    isStarted = true;
  },
  login: (externalId) => {
    if (isStarted) OneSignal.login(externalId);
  },
  logout: () => {
    if (isStarted) OneSignal.logout();
  },
  addTags: (tags) => {
    if (isStarted) OneSignal.User.addTags(tags);
  },
  addTrigger: (key, value) => {
    if (isStarted) OneSignal.InAppMessages.addTrigger(key, value);
  },
  addOutcome: (name, value) => {
    if (!isStarted) return;
    // Compared with undefined, not tested for truth, so that an outcome of 0 is still sent with
    // its value.
    if (value === undefined) OneSignal.Session.addOutcome(name);
    else OneSignal.Session.addOutcomeWithValue(name, value);
  },
  getOneSignalId: async () => (isStarted ? OneSignal.User.getOnesignalId() : null),
  requestPermission: async () => {
    if (isStarted) await untilAppReturns(OneSignal.Notifications.requestPermission(true));
  },
  onArrival: (listener) => {
    // A listener added before `start` is dropped, not kept for later, so it has to be added again
    // afterwards.
    if (!isStarted) return () => {};
    const handle = (event: NotificationWillDisplayEvent) => listener(toNotification(event.getNotification()));
    OneSignal.Notifications.addEventListener('foregroundWillDisplay', handle);
    return () => OneSignal.Notifications.removeEventListener('foregroundWillDisplay', handle);
  },
  onPress: (listener) => {
    if (!isStarted) return () => {};
    const handle = ({ notification }: NotificationClickEvent) => listener(toNotification(notification));
    OneSignal.Notifications.addEventListener('click', handle);
    return () => OneSignal.Notifications.removeEventListener('click', handle);
  },
};
