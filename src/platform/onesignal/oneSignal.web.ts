/*
 * Sends push calls to the sandbox under the name `onesignal` and takes pushes back as sandbox
 * events. A push first reaches the arrival listeners and is then shown as a banner; pressing that
 * banner gives the same notification object to the press listeners.
 */
import { onSandboxEvent } from '../browser/onSandboxEvent';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import { showBanner } from '../browser/showBanner';
import { createListeners } from '../listeners/createListeners';
import { requestPermission } from '../permissions/permissions';
import type { OneSignalService, PushNotification } from './types';

const call = (name: string, payload: unknown) => sendCallToSandbox('onesignal', name, payload);

/**
 * Created with the module, so listeners can be added before `start`; they get nothing until
 * `start` subscribes to the sandbox.
 */
const arrivals = createListeners<PushNotification>();
const presses = createListeners<PushNotification>();

export const oneSignal: OneSignalService = {
  start: (appId) => {
    call('initialize', { appId });
    onSandboxEvent('push', (push) => {
      if (push.service !== 'onesignal') return;
      // The empty `data` is only a default: a notice that has its own `data` replaces it.
      const notification = { data: {}, ...push.notice };
      arrivals.notify(notification);
      showBanner({ ...notification, onPress: () => presses.notify(notification) });
    });
  },
  login: (externalId) => call('login', { externalId }),
  logout: () => call('logout', {}),
  addTags: (tags) => call('addTags', tags),
  addTrigger: (key, value) => call('addTrigger', { key, value }),
  addOutcome: (name, value) => call('addOutcome', { name, value }),
  getOneSignalId: async () => 'browser',
  requestPermission: () => requestPermission('notifications'),
  onArrival: arrivals.add,
  onPress: presses.add,
};
