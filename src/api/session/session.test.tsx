import { useState } from 'react';
import { cartOf } from '../testing/cartOf';
import { MockRefusal, mockPhone } from '../testing/mockPhone';
import { renderQueryHook } from '../testing/renderQueryHook';

const MALI = { username: '7', password: JSON.stringify({ sessionSecret: 'token', mobile: '0812345678' }) };
const GUEST = { id: '', isAuthorized: false };

const auth = (): typeof import('./authSession') => require('./authSession');
const carts = (): typeof import('./cartSession') => require('./cartSession');
const device = (): typeof import('./deviceSession') => require('./deviceSession');
const secret = (): typeof import('./sessionSecret') => require('./sessionSecret');
const users = (): typeof import('./sessionLifecycle') => require('./sessionLifecycle');
const forgetUser = () => users().forgetUser();

describe('when the app starts', () => {
  test.each([
    ['a valid entry', MALI, { id: '7', isAuthorized: true }],
    ['no entry', null, GUEST],
    ['an entry that isn’t JSON', { ...MALI, password: 'token' }, GUEST],
    ['an entry with the text "null"', { ...MALI, password: 'null' }, GUEST],
    ['an entry without a token', { ...MALI, password: '{"mobile":"0812345678"}' }, GUEST],
  ])('restores the session from the keychain: %s', async (_, entry, session) => {
    const phone = mockPhone({ entry });
    const screen = await renderQueryHook(auth().useAuthSession);
    expect(screen.last().data).toEqual(session);
    if (!session.isAuthorized) expect(phone.entry).toBeNull();
  });

  test.each([
    ['{"id":"cart-1"}', { id: 'cart-1' }],
    ['{}', {}],
    ['{"id":5}', {}],
    ['null', {}],
    ['{"id":"ca', {}],
  ])('restores the stored cart if it is valid: %s', async (text, session) => {
    mockPhone({ stored: { cart_session: text } });
    const screen = await renderQueryHook(carts().useCartSession);
    expect(screen.last().data).toEqual(session);
  });

  test.each([
    ['device-1', '{"id":"device-1"}'],
    ['new-id', '{"id":""}'],
    ['new-id', 'device-1'],
  ])('uses the device id "%s" if %s is stored', async (id, text) => {
    const phone = mockPhone({ stored: { device_session: text } });
    const screen = await renderQueryHook(device().useDeviceSession);
    expect(screen.last().data).toEqual({ id });
    expect(phone.stored.get('device_session')).toBe(JSON.stringify({ id }));
  });
});

/** An order list as screens read it. Its key doesn't say whose orders they are. */
const useOrders = (page = 1, enabled = true) => {
  const { useQuery }: typeof import('@tanstack/react-query') = require('@tanstack/react-query');
  const { keepPrevious }: typeof import('../keepPrevious') = require('../keepPrevious');
  const { getSessionSecret } = secret();
  return useQuery({
    queryKey: ['orders', page],
    queryFn: async () => {
      const owner = (await getSessionSecret()) ? 'Mali' : 'nobody';
      await new Promise((done) => setTimeout(done, 30));
      return `orders of ${owner}`;
    },
    placeholderData: keepPrevious,
    staleTime: 60_000,
    enabled,
  });
};

test.each([
  ['once', ['fail'], '7'],
  ['after a first success', ['read', 'fail', 'fail', 'fail', 'fail', 'fail'], '7'],
  ['every time', ['fail', 'fail', 'fail', 'fail'], false],
])('keeps the keychain’s entry if reading it fails %s', async (_, steps, member) => {
  const phone = mockPhone({ entry: MALI });
  const { getUserSecret } = secret();
  auth().lastSession.write({ id: '7', expired: '' });
  phone.readCredentials = async () => {
    if (steps.shift() === 'fail') throw new Error('busy');
    return MALI;
  };
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  if (steps[0] === 'read') await getUserSecret();
  const found = users().restoreSession().then(getUserSecret);
  await jest.advanceTimersByTimeAsync(5000);
  expect(await found).toBe(member);
  // The entry is still there, so the user is signed in again at the next start.
  expect(phone.entry).toBe(MALI);
  jest.useRealTimers();
});

test('stores the session even if the keychain fails once', async () => {
  const phone = mockPhone({});
  const { writeCredentials } = phone;
  phone.writeCredentials = () => {
    phone.writeCredentials = writeCredentials;
    return Promise.reject(new Error('busy'));
  };
  expect(await secret().setSessionSecret('7', { sessionSecret: 'token' })).toBe(true);
  expect(phone.entry).toEqual({ username: '7', password: '{"sessionSecret":"token"}' });
});

test('doesn’t store the session if the user signs out before the retry', async () => {
  const phone = mockPhone({});
  const { writeCredentials } = phone;
  phone.writeCredentials = async () => {
    phone.writeCredentials = writeCredentials;
    await secret().clearSessionSecret();
    throw new Error('busy');
  };
  expect(await secret().setSessionSecret('7', { sessionSecret: 'token' })).toBe(false);
  expect([phone.entry, await secret().getUserSecret()]).toEqual([null, false]);
});

describe('a sign-out', () => {
  test('takes effect at once, even if the keychain fails', async () => {
    const phone = mockPhone({ entry: MALI });
    phone.removeCredentials = () => Promise.reject(new Error('locked'));
    const { clearSessionSecret, getSessionSecret, getUserSecret, setSessionSecret } = secret();
    expect(await getSessionSecret()).toEqual({ sessionSecret: 'token', mobile: '0812345678' });
    const cleared = clearSessionSecret();
    expect(await getSessionSecret()).toBe(false);
    expect(await cleared).toBe(false);
    expect(await getUserSecret()).toBe(false);

    expect(await setSessionSecret('', { sessionSecret: 'new' })).toBe(false);
    expect(await setSessionSecret('8', { sessionSecret: 'new' })).toBe(true);
    expect(await getSessionSecret()).toEqual({ sessionSecret: 'new' });
    expect(await getUserSecret()).toBe('8');
  });

  test('removes the user’s data, but keeps the device id', async () => {
    const phone = mockPhone({
      entry: MALI,
      stored: { cart_session: '{"id":"cart-1"}', device_session: '{"id":"device-1"}' },
    });
    const screen = await renderQueryHook(() => [
      auth().useAuthSession(),
      carts().useCartSession(),
      device().useDeviceSession(),
    ]);
    await screen.during(forgetUser);
    expect(screen.last().map(({ data }) => data)).toEqual([GUEST, {}, { id: 'device-1' }]);
    expect(phone.entry).toBeNull();
    expect([...phone.stored.keys()]).toEqual(['device_session']);
    expect((await phone.takeCalls()).map(([service, call]) => `${service} ${call}`)).toEqual([
      'onesignal logout',
      'posthog reset',
      'facebook setUserId',
      'tiktok logout',
      'onesignal addTags',
    ]);

    // A late refusal signs out again, when the guest has already begun a cart.
    await screen.during(async () => {
      await carts().updateCartSession({ id: 'guest-cart' });
      forgetUser();
    });
    expect(screen.last()[1]?.data).toEqual({ id: 'guest-cart' });
    expect(await phone.takeCalls()).toEqual([]);
  });

  test('clears an open screen, which then loads again', async () => {
    mockPhone({ entry: MALI });
    await auth().readAuthSession();
    const screen = await renderQueryHook(() => useOrders().data);
    expect(screen.last()).toBe('orders of Mali');
    expect(await screen.during(forgetUser)).toEqual([undefined, 'orders of nobody']);
  });

  test('clears a list that still shows one page while the next one loads', async () => {
    mockPhone({ entry: MALI });
    await auth().readAuthSession();
    const screen = await renderQueryHook(() => {
      const [page, setPage] = useState(1);
      return { orders: useOrders(page).data, setPage };
    });
    const { setPage } = screen.last();
    const seen = await screen.during(async () => {
      setPage(2);
      while (!screen.last()) await new Promise((done) => setTimeout(done, 1));
      forgetUser();
    });
    expect([...new Set(seen.map(({ orders }) => orders))]).toEqual(['orders of Mali', undefined, 'orders of nobody']);
  });

  test('clears a screen whose query is disabled for guests', async () => {
    mockPhone({ entry: MALI });
    const screen = await renderQueryHook(() => {
      const { data } = auth().useAuthSession();
      return useOrders(data?.isAuthorized ? 1 : 2, data?.isAuthorized);
    });
    expect(screen.last().data).toBe('orders of Mali');
    await screen.during(forgetUser);
    expect(screen.last().data).toBeUndefined();
  });
});

test('an expired token ends the session, and the open page loads again for the guest', async () => {
  const phone = mockPhone({
    entry: MALI,
    stored: { cart_session: '{"id":"cart-1"}' },
    marketplace: ({ token }) => (token ? new MockRefusal(401) : cartOf('offer')),
  });
  const { useCart }: typeof import('../cart/useCart') = require('../cart/useCart');
  const screen = await renderQueryHook(() => [auth().useAuthSession(), useCart('offer', {})] as const);
  expect(phone.requests.map(({ path, token }) => [path, token])).toEqual([
    ['/carts/offer', 'Bearer token'],
    ['/carts/offer', null],
  ]);
  const [person, offer] = screen.last();
  expect(person.data).toEqual({ ...GUEST, expired: '7' });
  expect(offer.data).toEqual(cartOf('offer'));
  expect(phone.stored.has('cart_session')).toBe(false);
});

test('a sign-in keeps the new token and the cart, but removes the last user’s data', async () => {
  const phone = mockPhone({ entry: MALI, stored: { cart_session: '{"id":"cart-1"}' } });
  const { queryClient }: typeof import('../queryClient') = require('../queryClient');
  for (const key of ['home', 'orders', 'chat']) queryClient.setQueryData([key], 'seen');
  const screen = await renderQueryHook(() => [auth().useAuthSession(), carts().useCartSession()]);
  await screen.during(() => users().beginSession('8'));
  expect(screen.last().map(({ data }) => data)).toEqual([{ id: '8', isAuthorized: true }, { id: 'cart-1' }]);
  expect(phone.entry).toBe(MALI);
  expect(['home', 'orders', 'chat'].map((key) => queryClient.getQueryData([key]))).toEqual([
    'seen',
    undefined,
    undefined,
  ]);
  expect((await phone.takeCalls()).map(([service]) => service)).toEqual([
    'onesignal',
    'posthog',
    'facebook',
    'tiktok',
    'onesignal',
  ]);
});

test('a guest who signs in sees the old data until the new response arrives', async () => {
  const phone = mockPhone({});
  const screen = await renderQueryHook(() => [auth().useAuthSession(), useOrders()] as const);
  expect(screen.last()[1].data).toBe('orders of nobody');
  const seen = await screen.during(async () => {
    await secret().setSessionSecret('7', { sessionSecret: 'token' });
    users().beginSession('7');
  });
  expect([...new Set(seen.map(([, orders]) => orders.data))]).toEqual(['orders of nobody', 'orders of Mali']);
  expect(phone.entry).toMatchObject({ username: '7' });
});

test.each([
  ['a sign-out', ['sign out'], false],
  ['an expired session', ['expire'], true],
  ['the member’s return', ['expire', '7'], true],
  ['another member’s sign-in', ['expire', '8'], false],
])('accepts a late response only for the same member: after %s', async (_, events, isHeard) => {
  let answer = (_: unknown) => {};
  mockPhone({ entry: MALI, marketplace: () => new Promise((done) => (answer = done)) });
  const { apiClient }: typeof import('../client/apiClient') = require('../client/apiClient');
  await auth().readAuthSession();
  const asked = apiClient.get('/api/v3/home', {}).then(
    () => true,
    () => false,
  );
  await new Promise((done) => setTimeout(done, 20));
  for (const event of events) {
    if (event === 'expire') users().expireSession();
    else if (event === 'sign out') forgetUser();
    else users().beginSession(event);
  }
  answer({});
  expect(await asked).toBe(isHeard);
});
