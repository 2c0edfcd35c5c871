import { type MockMarketplace, MockRefusal, mockPhone } from '@/api/testing/mockPhone';

const SECRET = { sessionSecret: 'token', mobile: '0812345678' };

const lost = () => {
  throw new Error('No network');
};

let answer = (_: unknown) => {};
/** The time limit of an open request would keep Jest's worker running. */
afterEach(() => answer({}));

test.each<[string, MockMarketplace, Partial<typeof SECRET>, string[]]>([
  ['confirms it', () => ({ status: 'ok' }), SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['rejects the token', () => new MockRefusal(401), SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['can’t be reached', lost, SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['doesn’t respond', () => new Promise((done) => (answer = done)), SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['can’t be told, as the phone number is unknown', lost, { sessionSecret: 'token' }, []],
])('signs out at once, and stays signed out, when the marketplace %s', async (_, marketplace, secret, requests) => {
  const entry = { username: '7', password: JSON.stringify(secret) };
  const phone = mockPhone({ entry, stored: { cart_session: '{"id":"cart-1"}' }, marketplace });
  // As if the app was closed before the keychain has deleted anything.
  phone.removeCredentials = () => new Promise(() => {});
  const goHome = jest.fn();
  jest.doMock('@/base/routes/navigation', () => ({ goHome }));
  const readPerson = () => {
    const session: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
    return session.readAuthSession();
  };
  await readPerson();
  const { logout }: typeof import('./logout') = require('./logout');
  for (let press = 0; press < 3; press += 1) {
    logout();
    await new Promise((done) => setTimeout(done, 20));
  }
  expect(phone.requests.map(({ method, path, token }) => `${method} ${path} ${token}`)).toEqual(requests);
  expect(goHome).toHaveBeenCalled();
  expect(phone.stored.has('cart_session')).toBe(false);
  expect(await readPerson()).toEqual({ id: '', isAuthorized: false });

  jest.resetModules();
  expect(phone.entry).toBe(entry);
  expect(await readPerson()).toEqual({ id: '', isAuthorized: false });
});
