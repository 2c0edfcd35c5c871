/*
 * Plays AppsFlyer in the browser: calls are reported to the sandbox, and deep links arrive as its
 * events.
 */
import { onSandboxEvent } from '../browser/onSandboxEvent';
import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import type { AppsFlyer } from './types';

export const appsFlyer: AppsFlyer = {
  // `devKey` is left out of the report.
  start: async ({ appId }) => sendCallToSandbox('appsflyer', 'initSdk', { appId }),
  logEvent: async (name, values) => sendCallToSandbox('appsflyer', name, values),
  onDeepLink: (listener) => onSandboxEvent('appsflyer', listener),
};
