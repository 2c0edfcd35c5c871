import { cartOf } from '../testing/cartOf';
import { type MockMarketplace, MockRefusal, mockPhone } from '../testing/mockPhone';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

const REMEMBERED = '{"id":"old"}';
const CHECK = 'GET /carts/old';
const AS_GUEST = 'GET /carts/old?device_id=new-id';
const CURRENT = 'GET /current_cart';

const lost = () => {
  throw new Error('No network');
};

/** Runs `ensureOwnCart` for a member whose phone has stored this cart, or none. */
const settle = async (cart_session: string | undefined, marketplace: MockMarketplace) => {
  const phone = mockPhone({ entry: MALI, stored: cart_session ? { cart_session } : {}, marketplace });
  const { readAuthSession }: typeof import('../session/authSession') = require('../session/authSession');
  const { getCartSession, readCartSession }: typeof import('../session/cartSession') =
    require('../session/cartSession');
  const { ensureOwnCart }: typeof import('./ensureOwnCart') = require('./ensureOwnCart');
  await Promise.all([readAuthSession(), readCartSession()]);
  await ensureOwnCart().catch(() => {});
  return {
    id: getCartSession().id,
    requests: phone.requests.map(({ method, path }) => `${method} ${path}`),
    stored: phone.stored.get('cart_session'),
  };
};

type Case = [
  name: string,
  cart: string | undefined,
  marketplace: MockMarketplace,
  requests: string[],
  id: string | undefined,
  stored: string | undefined,
];

test.each<Case>([
  ['keeps a cart that exists', REMEMBERED, () => cartOf('old'), [CHECK], 'old', REMEMBERED],
  [
    'replaces a cart that was paid',
    REMEMBERED,
    ({ path }) => (path === '/current_cart' ? cartOf('current') : new MockRefusal(404)),
    [CHECK, AS_GUEST, CURRENT],
    'current',
    '{"id":"current"}',
  ],
  [
    'forgets a cart that is gone if the member has no other',
    REMEMBERED,
    () => new MockRefusal(404),
    [CHECK, AS_GUEST, CURRENT],
    undefined,
    '{"id":""}',
  ],
  [
    'merges a guest’s cart that wasn’t merged at the sign-in',
    REMEMBERED,
    ({ method, path }) => {
      if (method === 'PUT') return cartOf('merged');
      return path.includes('device_id') ? cartOf('old') : new MockRefusal(404);
    },
    [CHECK, AS_GUEST, 'PUT /current_cart'],
    'merged',
    '{"id":"merged"}',
  ],
  [
    'keeps a cart whose add-ons were withdrawn',
    REMEMBERED,
    () => new MockRefusal(422, 'reselect addons'),
    [CHECK],
    'old',
    REMEMBERED,
  ],
  ['keeps the cart while offline', REMEMBERED, lost, [CHECK], 'old', REMEMBERED],
  ['keeps the cart after a server error', REMEMBERED, () => new MockRefusal(500), [CHECK], 'old', REMEMBERED],
  [
    'forgets the cart if the session has expired',
    REMEMBERED,
    () => new MockRefusal(401),
    [CHECK],
    undefined,
    undefined,
  ],
  [
    'finds the member’s cart if none is stored',
    undefined,
    () => cartOf('current'),
    [CURRENT],
    'current',
    '{"id":"current"}',
  ],
  ['has no cart while offline if none is stored', undefined, lost, [CURRENT], undefined, undefined],
])('%s', async (_, remembered, marketplace, requests, id, stored) => {
  expect(await settle(remembered, marketplace)).toEqual({ requests, id, stored });
});
