import { onSandboxEvent } from '../browser/onSandboxEvent';
import { reportCall } from '../browser/reportCall';
import type { AppsFlyer } from './types';

export const appsFlyer: AppsFlyer = {
  start: async ({ appId }) => reportCall('appsflyer', 'initSdk', { appId }),
  logEvent: async (name, values) => reportCall('appsflyer', name, values),
  onDeepLink: (listener) => onSandboxEvent('appsflyer', listener),
};
