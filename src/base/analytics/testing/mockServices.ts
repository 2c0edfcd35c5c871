import * as React from 'react';

export type ServiceCall = [service: string, call: string, ...given: unknown[]];

const BUILD = { ENV: 'th', API_URL: 'https://api.test', POST_HOG_KEY: 'key', APPSFLYER_DEV_KEY: 'key' };

/**
 * Mocks the analytics services for tests, in a build with these settings, and records their calls. It resets all modules: require
 * the tested ones after calling it.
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
  // The app recognises tests by this variable, and switches the services off.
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
    /** Errors that were reported to the developers. */
    reports,
    /** Returns the service calls since the last `takeCalls`. */
    takeCalls: async () => {
      await new Promise((done) => setImmediate(done));
      return calls.splice(0);
    },
  };
};
