import { sendCallToSandbox } from '../browser/sendCallToSandbox';
import type { TikTokBusiness } from './types';

const call = async (name: string, payload: unknown) => sendCallToSandbox('tiktok', name, payload);

export const tikTokBusiness: TikTokBusiness = {
  start: ({ applicationId, tikTokAppId }) => call('initializeSdk', { applicationId, tikTokAppId }),
  identify: (externalId, userName, phoneNumber, email) =>
    call('identify', { externalId, userName, phoneNumber, email }),
  logout: () => call('logout', {}),
  trackEvent: (event, properties) => call(event, properties ?? {}),
  trackContentEvent: call,
  trackCustomEvent: (name) => call(name, {}),
};
