import {
  identify,
  initializeSdk,
  logout,
  TikTokContentEventName,
  TikTokEventName,
  trackContentEvent,
  trackCustomEvent,
  trackEvent,
} from 'react-native-tiktok-business-sdk';
import type { TikTokBusiness } from './types';

const EVENTS = {
  Search: TikTokEventName.SEARCH,
  Registration: TikTokEventName.REGISTRATION,
  Login: TikTokEventName.LOGIN,
};

export const tikTokBusiness: TikTokBusiness = {
  start: async ({ applicationId, tikTokAppId, secretKey }) => {
    await initializeSdk(applicationId, tikTokAppId, secretKey, false);
  },
  identify: async (externalId, userName, phoneNumber, email) => {
    await identify(externalId, userName, phoneNumber, email);
  },
  logout: async () => {
    await logout();
  },
  trackEvent: async (event, properties) => {
    await trackEvent(EVENTS[event], undefined, properties);
  },
  trackContentEvent: async (event, parameters) => {
    // The SDK silently drops ids that are numbers.
    const contents = parameters.CONTENTS.map((content) => ({ ...content, CONTENT_ID: String(content.CONTENT_ID) }));
    await trackContentEvent(TikTokContentEventName[event], { ...parameters, CONTENTS: contents });
  },
  trackCustomEvent: async (name) => {
    await trackCustomEvent(name);
  },
};
