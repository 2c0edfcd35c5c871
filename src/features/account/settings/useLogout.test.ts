import { openScreen } from '@/api/testing/openScreen';
import { type Marketplace, Refusal, startPhone } from '@/api/testing/startPhone';

const SECRET = { sessionSecret: 'token', mobile: '0812345678' };

const lost = () => {
  throw new Error('No network');
};

/** Presses "Log out" twice. */
const leave = async (marketplace: Marketplace, secret: Partial<typeof SECRET> = SECRET) => {
  const phone = startPhone({
    entry: { username: '7', password: JSON.stringify(secret) },
    stored: { cart_session: '{"id":"cart-1"}' },
    marketplace,
  });
  const moves: string[] = [];
  jest.doMock('@/base/routes/moves', () => ({ goHome: () => moves.push('home') }));
  const { useAuthSession }: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
  const { useLogout }: typeof import('./useLogout') = require('./useLogout');
  const screen = await openScreen(() => ({ person: useAuthSession().data, ...useLogout() }));
  const { logout } = screen.last();
  await screen.during(() => Promise.all([logout(), logout()]));
  return { phone, moves, ...screen.last() };
};

test.each<[string, Marketplace, Partial<typeof SECRET>, string[]]>([
  ['ends the login', () => ({ status: 'ok' }), SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['refuses', () => new Refusal(500), SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['no longer knows the token', () => new Refusal(401), SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['can’t be reached', lost, SECRET, ['DELETE /logins/0812345678 Bearer token']],
  ['can’t be told the number', lost, { sessionSecret: 'token' }, []],
])('the phone forgets the person when the marketplace %s', async (_, marketplace, secret, requests) => {
  const { phone, moves, person, isPending } = await leave(marketplace, secret);
  expect(phone.requests.map(({ method, path, token }) => `${method} ${path} ${token}`)).toEqual(requests);
  expect([phone.entry, phone.stored.has('cart_session')]).toEqual([null, false]);
  expect(person).toEqual({ id: '', isAuthorized: false });
  expect(moves).toEqual(['home']);
  expect(isPending).toBe(false);
});
