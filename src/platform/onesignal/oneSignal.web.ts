import { onSandboxEvent } from '../browser/onSandboxEvent';
import { reportCall } from '../browser/reportCall';
import { requestPermission } from '../permissions/permissions';
import type { OneSignalService, PushNotice } from './types';

const call = (name: string, payload: unknown) => reportCall('onesignal', name, payload);

const arrivals = new Set<(notice: PushNotice) => void>();
const presses = new Set<(notice: PushNotice) => void>();

const join = (listeners: Set<(notice: PushNotice) => void>) => (listener: (notice: PushNotice) => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

export const oneSignal: OneSignalService = {
  start: (appId) => {
    call('initialize', { appId });
    onSandboxEvent('push', (push) => {
      if (push.service !== 'onesignal') return;
      const notice = { data: {}, ...push.notice };
      for (const listener of arrivals) listener(notice);
    });
  },
  login: (externalId) => call('login', { externalId }),
  logout: () => call('logout', {}),
  addTags: (tags) => call('addTags', tags),
  addTrigger: (key, value) => call('addTrigger', { key, value }),
  addOutcome: (name, value) => call('addOutcome', { name, value }),
  getOneSignalId: async () => 'browser',
  requestPermission: async () => (await requestPermission('notifications')) === 'granted',
  onArrival: join(arrivals),
  onPress: join(presses),
};
