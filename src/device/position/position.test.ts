import { mockServices } from '@/base/analytics/testing/mockServices';
import { renderHook } from '@/base/analytics/testing/renderHook';

const SIAM = { latitude: 13.7455, longitude: 100.5341 };

const load = ({
  permission = 'granted',
  settings = {},
}: {
  permission?: string;
  settings?: Record<string, string>;
}) => {
  const services = mockServices({ GOOGLE_MAPS_API_KEY: 'key', ...settings });
  const remembered = new Map<string, string>();
  jest.doMock('@/platform/storage/fastKeyValueStore', () => ({
    fastKeyValueStore: {
      getString: (key: string) => remembered.get(key),
      set: (key: string, value: string) => remembered.set(key, value),
    },
  }));
  jest.doMock('@/platform/permissions/permissions', () => ({
    checkPermission: async () => permission,
    requestPermission: async () => permission,
  }));
  jest.doMock('@/platform/position/position', () => ({ getPosition: async () => SIAM }));
  return {
    ...services,
    ...(require('./geolocation') as typeof import('./geolocation')),
    ...(require('./reverseGeocode') as typeof import('./reverseGeocode')),
    ...(require('./useGeolocationBootstrap') as typeof import('./useGeolocationBootstrap')),
  };
};

// Cached queries would keep the test run waiting until they expire.
afterEach(() => (require('@/api/queryClient') as typeof import('@/api/queryClient')).queryClient.clear());

const mockResponse = (results: object[], status = 'OK') => {
  globalThis.fetch = async () => Response.json({ status, results });
};

test.each([
  ['updated if the user has enabled it in the app', 'true', {}, true],
  ['unchanged if the user has never enabled it', undefined, {}, false],
  ['unchanged if the stored consent is invalid', 'TRUE', {}, false],
  ['unchanged if the permission is blocked', 'true', { permission: 'blocked' }, false],
  ['unchanged in Indonesia', 'true', { settings: { ENV: 'id' } }, false],
])('position at the start: %s', async (_, consent, phone, isRead) => {
  mockResponse([], 'ZERO_RESULTS');
  const app = load(phone);
  if (consent) app.stored.set('permission_location', consent);
  renderHook(app.useGeolocationBootstrap, undefined);
  expect(await app.takeCalls()).toEqual(isRead ? [['onesignal', 'addTags', { lat: '13.7455', long: '100.5341' }]] : []);
});

test('names a place by its town, or else its province, district or address', async () => {
  const { reverseGeocode } = load({});
  const nameOf = async (names: Record<string, string>, formatted_address = '', status?: string) => {
    const parts = Object.entries(names).map(([type, name]) => ({ types: [type], long_name: name, short_name: name }));
    mockResponse([{ formatted_address, address_components: parts }], status);
    return reverseGeocode(SIAM.latitude, SIAM.longitude);
  };
  const province = { administrative_area_level_1: 'Krung Thep', sublocality: 'Pathum Wan' };
  expect(await nameOf({ ...province, locality: 'Bangkok' })).toBe('Bangkok');
  expect(await nameOf(province)).toBe('Krung Thep');
  expect(await nameOf({ sublocality: 'Pathum Wan' }, 'Rama I Road')).toBe('Pathum Wan');
  expect(await nameOf({}, 'Rama I Road')).toBe('Rama I Road');
  expect(await nameOf({})).toBe('Current Location');
  expect(await nameOf({ locality: 'Bangkok' }, '', 'REQUEST_DENIED')).toBe('Current Location');
  expect(await reverseGeocode(0, 100)).toBe('Current Location');
});

test.each([
  ['granted', SIAM],
  ['blocked', undefined],
])('returns the position only if the permission is granted: %s', async (permission, found) => {
  expect(await load({ permission }).getGeolocation()).toEqual(found);
});
