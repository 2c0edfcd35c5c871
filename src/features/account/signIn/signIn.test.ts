import { cartOf } from '@/api/testing/cartOf';
import { MockRefusal, mockPhone } from '@/api/testing/mockPhone';

const MOBILE = '0812345678';

const CHECK = 'GET /logins/0812345678/check_otp';
const READ_CART = 'GET /carts/guest';
const MERGE = 'PUT /current_cart';
const READ_PROFILE = 'GET /users/8';

const ANSWERS: Record<string, unknown> = {
  [CHECK]: { token: 'new', user: { id: 8, role: 'user' } },
  'GET /logins/5550123467/check_otp': { token: 'new', user: { id: 8, role: 'user' } },
  [READ_CART]: cartOf('guest'),
  [MERGE]: cartOf('merged'),
  [READ_PROFILE]: {
    data: {
      id: '8',
      type: 'user',
      attributes: {
        mobile: MOBILE,
        first_name: 'Ann',
        last_name: null,
        national_id: null,
        gender: null,
        birthday_date: '1990-04-23',
      },
    },
  },
};

const lost = () => {
  throw new Error('No network');
};
const silent = () => new Promise(() => {});

type Trouble = Record<string, () => unknown>;

/** Sets up a guest with a cart who is about to enter the code. */
const start = (trouble: Trouble = {}) => {
  const phone = mockPhone({
    stored: { cart_session: '{"id":"guest"}', device_session: '{"id":"phone"}' },
    marketplace: ({ method, path }) => {
      const request = `${method} ${path.split('?')[0]}`;
      return trouble[request] ? trouble[request]() : ANSWERS[request];
    },
  });
  const movedPages: object[] = [];
  const { onCartReplaced }: typeof import('@/api/cart/cartReplacement') = require('@/api/cart/cartReplacement');
  onCartReplaced((succession) => movedPages.push(succession));
  const { signIn }: typeof import('./signIn') = require('./signIn');
  const { getAuthSession }: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
  const send = (entry: Partial<Parameters<typeof signIn>[0]> = {}) =>
    signIn({ mobile: MOBILE, code: '1234', country_code: 'th', isNew: false, ...entry });
  const tracked = async () =>
    (await phone.takeCalls()).flatMap(([service, call, name]) => {
      if (service === 'onesignal' && call === 'addTags') return Object.entries(name as object).map(String);
      return service === 'firebase' && call === 'logEvent' ? [String(name)] : [];
    });
  return { phone, movedPages, getAuthSession, send, tracked };
};

const requestsOf = ({ requests }: ReturnType<typeof mockPhone>) =>
  requests.map(({ method, path }) => `${method} ${path.split('?')[0]}`);

const AGE = /^age,\d\d$/;

test('signs in, and merges the guest’s cart into the member’s', async () => {
  const { phone, movedPages, getAuthSession, send, tracked } = start();
  expect(await send()).toEqual({ cart: 'merged' });
  expect(phone.entry).toEqual({ username: '8', password: `{"sessionSecret":"new","mobile":"${MOBILE}"}` });
  expect(getAuthSession()).toEqual({ id: '8', isAuthorized: true });
  expect(phone.stored.get('cart_session')).toBe('{"id":"merged"}');
  expect(movedPages).toEqual([{ slug: 'merged', lastSlug: 'guest', isTemporary: false }]);
  expect(phone.requests.map(({ path, token }) => [path, token])).toEqual([
    [`/logins/${MOBILE}/check_otp?code=1234&country_code=th`, null],
    ['/carts/guest?device_id=phone', 'Bearer new'],
    ['/current_cart', 'Bearer new'],
    ['/users/8', 'Bearer new'],
  ]);
  expect(phone.requests[2]?.body).toEqual({ cart_url: 'guest', device_id: 'phone' });
  expect(await tracked()).toEqual(['gender,not_specified', expect.stringMatching(AGE), 'login', 'logged_in,true']);
});

test.each([
  ['a wrong code', { [CHECK]: () => new MockRefusal(422) }],
  ['a network error', { [CHECK]: lost }],
])('stays signed out after %s', async (_, trouble) => {
  const { phone, getAuthSession, send, tracked } = start(trouble);
  await expect(send()).rejects.toThrow('authCheckOtp');
  expect([phone.entry, getAuthSession().isAuthorized, phone.stored.get('cart_session')]).toEqual([
    null,
    false,
    '{"id":"guest"}',
  ]);
  expect(requestsOf(phone)).toEqual([CHECK]);
  expect(await tracked()).toEqual([]);
});

test('stays signed out if the response has no token', async () => {
  const { phone, getAuthSession, send } = start({ [CHECK]: () => ({ token: '', user: { id: 8, role: 'user' } }) });
  await expect(send()).rejects.toThrow('session');
  expect([phone.entry, getAuthSession().isAuthorized]).toEqual([null, false]);
});

const LEFT_BEHIND = { cart: undefined, stored: '{"id":"guest"}' };
const TAKEN_ALONG = { cart: 'merged', stored: '{"id":"merged"}' };

describe('once the code is accepted, the sign-in continues', () => {
  test.each<[string, Trouble, typeof LEFT_BEHIND | typeof TAKEN_ALONG]>([
    ['the guest’s cart is gone', { [READ_CART]: () => new MockRefusal(404) }, LEFT_BEHIND],
    ['the guest’s cart can’t be loaded', { [READ_CART]: lost }, LEFT_BEHIND],
    ['the carts can’t be merged', { [MERGE]: () => new MockRefusal(500) }, LEFT_BEHIND],
    ['the connection is lost while the carts are merged', { [MERGE]: lost }, LEFT_BEHIND],
    [
      'add-ons of the guest’s cart have to be chosen again',
      { [READ_CART]: () => new MockRefusal(422, 'reselect addons') },
      TAKEN_ALONG,
    ],
    ['the profile can’t be loaded', { [READ_PROFILE]: lost }, TAKEN_ALONG],
  ])('if %s', async (_, trouble, { cart, stored }) => {
    const { phone, getAuthSession, send, tracked } = start(trouble);
    expect(await send()).toEqual({ cart });
    expect(getAuthSession()).toEqual({ id: '8', isAuthorized: true });
    expect(phone.stored.get('cart_session')).toBe(stored);
    expect((await tracked()).slice(-2)).toEqual(['login', 'logged_in,true']);
  });

  test('if the marketplace stops responding', async () => {
    jest.useFakeTimers({ doNotFake: ['setImmediate'] });
    const { getAuthSession, send } = start({ [READ_CART]: silent, [READ_PROFILE]: silent });
    const signedIn = send();
    await jest.advanceTimersByTimeAsync(30_000);
    expect(await signedIn).toEqual({ cart: undefined });
    expect(getAuthSession().isAuthorized).toBe(true);
    jest.useRealTimers();
  });
});

test('doesn’t report the sign-in to analytics if the session has ended meanwhile', async () => {
  const { phone, getAuthSession, send, tracked } = start({ [READ_PROFILE]: () => new MockRefusal(401) });
  await expect(send()).rejects.toThrow('ended');
  expect([phone.entry, getAuthSession().isAuthorized]).toEqual([null, false]);
  expect(await tracked()).toEqual(['logged_in,false']);
});

test('repeats the request without the token of an expired session', async () => {
  const answers = [new MockRefusal(401), ANSWERS[CHECK]];
  const { phone, getAuthSession, send } = start({ [CHECK]: () => answers.shift() });
  phone.entry = { username: '8', password: '{"sessionSecret":"old"}' };
  const { readAuthSession }: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
  await readAuthSession();
  await send();
  expect(phone.requests.slice(0, 2).map(({ token }) => token)).toEqual(['Bearer old', null]);
  expect(getAuthSession()).toMatchObject({ id: '8', isAuthorized: true });
});

test('doesn’t load the profile of a new member', async () => {
  const { phone, send, tracked } = start();
  expect(await send({ isNew: true })).toEqual({ cart: 'merged' });
  expect(requestsOf(phone)).not.toContain(READ_PROFILE);
  expect(await tracked()).toEqual(['sign_up', 'logged_in,true']);
});

test('sends no country code for the demo number', async () => {
  const { phone, send } = start();
  await send({ mobile: '5550123467', country_code: undefined });
  expect(phone.requests[0]?.path).toBe('/logins/5550123467/check_otp?code=1234');
});
