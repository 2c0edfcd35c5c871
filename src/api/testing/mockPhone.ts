import { mockServices } from '@/base/analytics/testing/mockServices';

type Request = { method: string; path: string; token: string | null; body?: unknown };

/** Answers a request with a body or a `MockRefusal`. */
export type MockMarketplace = (request: Request) => unknown;

export class MockRefusal {
  constructor(
    readonly status: number,
    readonly description = 'Not today.',
  ) {}
}

type Phone = {
  /** The keychain's entry: the user's id and the stored text. */
  entry?: { username: string; password: string } | null;
  /** The texts that earlier runs of the app have stored, by key. */
  stored?: Record<string, string>;
  marketplace?: MockMarketplace;
};

/**
 * For tests: a phone on which the app has just started, with a mocked keychain, storage and marketplace. Modules have to be
 * required after this call.
 */
export const mockPhone = ({ entry = null, stored = {}, marketplace = () => new MockRefusal(404) }: Phone = {}) => {
  const services = mockServices({ GOOGLE_MAPS_API_KEY: 'maps' });
  for (const [key, text] of Object.entries(stored)) services.stored.set(key, text);
  const fast = new Map<string, unknown>();
  const requests: Request[] = [];
  const phone = {
    entry,
    marketplace,
    requests,
    readCredentials: async () => phone.entry,
    writeCredentials: async (username: string, password: string) => {
      phone.entry = { username, password };
      return true;
    },
    removeCredentials: async () => {
      phone.entry = null;
    },
    ...services,
  };

  jest.doMock('expo-crypto', () => ({ randomUUID: () => 'new-id' }));
  jest.doMock('@/platform/keychain/keychain', () => ({
    readCredentials: () => phone.readCredentials(),
    saveCredentials: (_: string, username: string, password: string) => phone.writeCredentials(username, password),
    clearCredentials: () => phone.removeCredentials(),
  }));
  jest.doMock('@/platform/storage/fastKeyValueStore', () => ({
    fastKeyValueStore: {
      keys: () => [...fast.keys()],
      getString: (key: string) => fast.get(key),
      getNumber: (key: string) => fast.get(key),
      getBoolean: (key: string) => fast.get(key),
      set: (key: string, value: unknown) => fast.set(key, value),
      delete: (key: string) => fast.delete(key),
    },
  }));

  globalThis.fetch = async (address, { method = 'GET', headers, body } = {}) => {
    const request = {
      method,
      path: String(address).replace('https://api.test/api/v3', ''),
      token: new Headers(headers).get('authorization'),
      body: typeof body === 'string' ? JSON.parse(body) : undefined,
    };
    requests.push(request);
    const answer = await phone.marketplace(request);
    if (!(answer instanceof MockRefusal)) return Response.json(answer);
    const { status, description } = answer;
    return Response.json({ status, error: 'refused', description }, { status });
  };

  return phone;
};
