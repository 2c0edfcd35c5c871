import { cartOf } from '@/api/testing/cartOf';
import { openScreen } from '@/api/testing/openScreen';
import { type Marketplace, Refusal, startPhone } from '@/api/testing/startPhone';

const MALI = { username: '7', password: '{"sessionSecret":"token"}' };

const REMEMBERED = '{"id":"old"}';
const CHECK = 'GET /carts/old';
const AS_GUEST = 'GET /carts/old?device_id=new-id';
const CURRENT = 'GET /current_cart';

const lost = () => {
  throw new Error('No network');
};

/** Opens a page with a cart button, and tells what a press leads to. */
const press = async (entry: typeof MALI | null, cart_session: string | undefined, marketplace: Marketplace) => {
  const phone = startPhone({ entry, stored: cart_session ? { cart_session } : {}, marketplace });
  // Its package brings a way to the network of its own.
  jest.doMock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
  const opened: unknown[] = [];
  jest.doMock('@/base/routes/moves', () => ({
    open: (_: string, { params }: { params: { id?: string } }) => opened.push(params.id),
    navigationRef: { isReady: () => false },
  }));
  const { useNavigateToCart }: typeof import('./useNavigateToCart') = require('./useNavigateToCart');
  const screen = await openScreen(useNavigateToCart);
  const { onPress } = screen.last();
  await screen.during(() => Promise.all([onPress(), onPress()]));
  return {
    opened,
    requests: phone.requests.map(({ method, path }) => `${method} ${path}`),
    stored: phone.stored.get('cart_session'),
  };
};

type Case = [
  name: string,
  entry: typeof MALI | null,
  cart: string | undefined,
  marketplace: Marketplace,
  requests: string[],
  opened: string | undefined,
  stored: string | undefined,
];

test.each<Case>([
  ['a member’s cart that is there', MALI, REMEMBERED, () => cartOf('old'), [CHECK], 'old', REMEMBERED],
  [
    'a member’s cart that was paid since',
    MALI,
    REMEMBERED,
    ({ path }) => (path === '/current_cart' ? cartOf('current') : new Refusal(404)),
    [CHECK, AS_GUEST, CURRENT],
    'current',
    '{"id":"current"}',
  ],
  [
    'a member’s cart that is gone, and no other to be had',
    MALI,
    REMEMBERED,
    () => new Refusal(404),
    [CHECK, AS_GUEST, CURRENT],
    undefined,
    '{"id":""}',
  ],
  [
    'the guest’s cart of a member, left behind at the sign-in',
    MALI,
    REMEMBERED,
    ({ method, path }) => {
      if (method === 'PUT') return cartOf('merged');
      return path.includes('device_id') ? cartOf('old') : new Refusal(404);
    },
    [CHECK, AS_GUEST, 'PUT /current_cart'],
    'merged',
    '{"id":"merged"}',
  ],
  ['a cart that lost add-ons', MALI, REMEMBERED, () => new Refusal(422, 'reselect addons'), [CHECK], 'old', REMEMBERED],
  ['a cart that can’t be asked for', MALI, REMEMBERED, lost, [CHECK], 'old', REMEMBERED],
  ['a cart behind a fault', MALI, REMEMBERED, () => new Refusal(500), [CHECK], 'old', REMEMBERED],
  ['the cart of a dead session', MALI, REMEMBERED, () => new Refusal(401), [CHECK], undefined, undefined],
  [
    'a member without a remembered cart',
    MALI,
    undefined,
    () => cartOf('current'),
    [CURRENT],
    'current',
    '{"id":"current"}',
  ],
  ['a member whose cart can’t be found out', MALI, undefined, lost, [CURRENT], undefined, undefined],
  ['a guest’s cart', null, REMEMBERED, lost, [], 'old', REMEMBERED],
  ['a guest without a cart', null, undefined, lost, [], undefined, undefined],
])('%s', async (_, entry, session, marketplace, requests, id, stored) => {
  const result = await press(entry, session, marketplace);
  expect(result.requests).toEqual(requests);
  expect([...new Set(result.opened)]).toEqual([id]);
  expect(result.stored).toBe(stored);
});
