import * as React from 'react';

/** Which service, which call, and what it was given. */
export type ServiceCall = [service: string, call: string, ...given: unknown[]];

const BUILD = { ENV: 'th', API_URL: 'https://api.test', POST_HOG_KEY: 'key', APPSFLYER_DEV_KEY: 'key' };

/**
 * For tests: loads the app's code afresh, as the build with these settings runs it, and keeps what each outside service
 * is told. Modules have to be required after it.
 */
export const mockServices = (settings: Record<string, string> = {}) => {
  const calls: ServiceCall[] = [];
  const stored = new Map<string, string>();
  const service = (name: string) =>
    new Proxy(
      {},
      {
        get:
          (_, call: string) =>
          (...given: unknown[]) => {
            calls.push([name, call, ...given]);
          },
      },
    );

  const reports: unknown[] = [];

  jest.resetModules();
  jest.doMock('react', () => React);
  // The services are off under test, and this is how the app tells.
  delete process.env.JEST_WORKER_ID;
  jest.doMock('@/platform/errorReports/reportError', () => {
    const actual = jest.requireActual('@/platform/errorReports/reportError');
    actual.sendReportsTo((error: unknown) => reports.push(error));
    return actual;
  });
  jest.doMock('@/platform/buildConfig/buildConfig', () => ({ buildConfig: { ...BUILD, ...settings } }));
  jest.doMock('@/platform/device/device', () => ({ device: { readableVersion: '7.1.0' } }));
  jest.doMock('@/platform/storage/keyValueStore', () => ({
    keyValueStore: {
      getItem: async (key: string) => stored.get(key) ?? null,
      setItem: async (key: string, value: string) => {
        stored.set(key, value);
      },
      removeItem: async (key: string) => {
        stored.delete(key);
      },
    },
  }));
  jest.doMock('@/platform/posthog/posthog', () => ({ createPostHogClient: () => service('posthog') }));
  jest.doMock('@/platform/onesignal/oneSignal', () => ({ oneSignal: service('onesignal') }));
  jest.doMock('@/platform/firebase/firebaseAnalytics', () => ({ firebaseAnalytics: service('firebase') }));
  jest.doMock('@/platform/facebook/facebookEvents', () => ({ facebookEvents: service('facebook') }));
  jest.doMock('@/platform/tiktok/tikTokBusiness', () => ({ tikTokBusiness: service('tiktok') }));
  jest.doMock('@/platform/appsflyer/appsFlyer', () => ({ appsFlyer: service('appsflyer') }));

  return {
    stored,
    /** The mistakes that the developers heard of. */
    reports,
    /** What was told since the last look. */
    takeCalls: async () => {
      await new Promise((done) => setImmediate(done));
      return calls.splice(0);
    },
  };
};
