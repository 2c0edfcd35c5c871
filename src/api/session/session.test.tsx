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
    ['a whole entry', MALI, { id: '7', isAuthorized: true }],
    ['no entry', null, GUEST],
    ['an entry that is no JSON', { ...MALI, password: 'token' }, GUEST],
    ['an entry that says null', { ...MALI, password: 'null' }, GUEST],
    ['an entry without a token', { ...MALI, password: '{"mobile":"0812345678"}' }, GUEST],
  ])('the keychain tells who is signed in: %s', async (_, entry, session) => {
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
  ])('the stored cart is taken up if it can be read: %s', async (text, session) => {
    mockPhone({ stored: { cart_session: text } });
    const screen = await renderQueryHook(carts().useCartSession);
    expect(screen.last().data).toEqual(session);
  });

  test.each([
    ['device-1', '{"id":"device-1"}'],
    ['new-id', '{"id":""}'],
    ['new-id', 'device-1'],
  ])('the phone is %s where %s is stored', async (id, text) => {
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
  ['once, at the start', ['fail'], '7'],
  ['later', ['read', 'fail', 'fail', 'fail', 'fail', 'fail'], '7'],
  ['for good', ['fail', 'fail', 'fail', 'fail'], false],
])('a keychain that can’t be read %s', async (_, steps, member) => {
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

test('a keychain that fails once still keeps who has signed in', async () => {
  const phone = mockPhone({});
  const { writeCredentials } = phone;
  phone.writeCredentials = () => {
    phone.writeCredentials = writeCredentials;
    return Promise.reject(new Error('busy'));
  };
  expect(await secret().setSessionSecret('7', { sessionSecret: 'token' })).toBe(true);
  expect(phone.entry).toEqual({ username: '7', password: '{"sessionSecret":"token"}' });
});

test('nobody is kept who signs out before the keychain works again', async () => {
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
  test('counts at once, even if the keychain fails', async () => {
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

  test('takes the person’s things and leaves the phone’s', async () => {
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

  test('empties a screen that stays open, and the screen asks again', async () => {
    mockPhone({ entry: MALI });
    await auth().readAuthSession();
    const screen = await renderQueryHook(() => useOrders().data);
    expect(screen.last()).toBe('orders of Mali');
    expect(await screen.during(forgetUser)).toEqual([undefined, 'orders of nobody']);
  });

  test('empties a screen that shows one page while the next one loads', async () => {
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

  test('empties a screen that has nothing to show to guests', async () => {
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

test('a dead token signs out, and the page that found out is shown to the guest', async () => {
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

test('whoever signs in keeps their token and the cart they came with, and sees nothing of before', async () => {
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

test('a guest who signs in keeps what is on screen until the member’s answer comes', async () => {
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
  ['signed out', ['sign out'], false],
  ['an ended session', ['expire'], true],
  ['come back', ['expire', '7'], true],
  ['given up their place', ['expire', '8'], false],
])('an answer that comes when its member has %s', async (_, events, isHeard) => {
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
