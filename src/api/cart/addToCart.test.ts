import { cartOf } from '../testing/cartOf';
import { MockRefusal, mockPhone } from '../testing/mockPhone';

/** The expected requests, in order, with the marketplace's answers. */
type Talk = [request: string, answer: unknown][];

const CHECK = 'GET /carts/mine';
const PUT = 'PUT /carts/mine/packages/5';
const CREATE = 'POST /carts';
const LOST = () => {
  throw new TypeError('Network request failed');
};

/** A user with the cart "mine" presses "Add to cart". */
const add = async (talk: Talk, { isMember = false, hasCart = true, branchId = 0, addons = false } = {}) => {
  const rest = [...talk];
  const phone = mockPhone({
    entry: isMember ? { username: '7', password: '{"sessionSecret":"token","mobile":"081"}' } : null,
    stored: { device_session: '{"id":"phone-1"}', cart_session: hasCart ? '{"id":"mine"}' : '{}' },
    marketplace: () => {
      const [, answer] = rest.shift() ?? [];
      return typeof answer === 'function' ? answer() : answer;
    },
  });
  const { getCartSession }: typeof import('../session/cartSession') = require('../session/cartSession');
  const { addToCart }: typeof import('./addToCart') = require('./addToCart');

  const result = await addToCart({
    packageId: 5,
    branchId,
    selected_package_addon_ids: addons ? { 12: [3] } : undefined,
  }).then(
    ({ data }) => data.attributes.slug,
    () => 'failed',
  );
  expect(phone.requests.map(({ method, path }) => `${method} ${path.split('?')[0]}`)).toEqual(
    talk.map(([asked]) => asked),
  );
  return { result, session: getCartSession().id, requests: phone.requests };
};

const ADD_ONS = new MockRefusal(422, 'reselect addons');

test.each<[string, Talk, { result: string; session: string | undefined }, Parameters<typeof add>[1]?]>([
  [
    'creates a cart for the first package',
    [[CREATE, cartOf('new')]],
    { result: 'new', session: 'new' },
    { hasCart: false },
  ],
  [
    'adds to an existing cart',
    [
      [CHECK, cartOf('mine')],
      [PUT, cartOf('mine')],
    ],
    { result: 'mine', session: 'mine' },
  ],
  [
    'creates a new cart if the old one is gone',
    [
      [CHECK, new MockRefusal(404)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
  ],
  [
    'fails if the old cart is gone and no new one can be created',
    [
      [CHECK, new MockRefusal(404)],
      [CREATE, new MockRefusal(500)],
    ],
    { result: 'failed', session: 'mine' },
  ],
  [
    'fails if checking the cart gives a server error',
    [[CHECK, new MockRefusal(500)]],
    { result: 'failed', session: 'mine' },
  ],
  ['fails if checking the cart gives no response', [[CHECK, LOST]], { result: 'failed', session: 'mine' }],
  [
    'adds to a cart whose add-ons have to be chosen again',
    [
      [CHECK, ADD_ONS],
      [PUT, cartOf('mine')],
    ],
    { result: 'mine', session: 'mine' },
  ],
  [
    'creates a new cart if the old one is refused',
    [
      [CHECK, new MockRefusal(422)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
  ],
  [
    'creates a guest’s cart if the session has expired',
    [
      [CHECK, new MockRefusal(401)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
    { isMember: true },
  ],
  [
    'fails if the package is sold out',
    [
      [CHECK, cartOf('mine')],
      [PUT, new MockRefusal(422)],
    ],
    { result: 'failed', session: 'mine' },
  ],
  [
    'adds to the cart that has replaced the member’s old one',
    [
      [CHECK, cartOf('mine')],
      [PUT, new MockRefusal(404)],
      ['GET /current_cart', cartOf('current')],
      ['GET /carts/current', cartOf('current')],
      ['PUT /carts/current/packages/5', cartOf('current')],
    ],
    { result: 'current', session: 'current' },
    { isMember: true },
  ],
  [
    'adds to a member’s cart that the phone doesn’t know yet',
    [
      ['GET /current_cart', cartOf('current')],
      ['GET /carts/current', cartOf('current')],
      ['PUT /carts/current/packages/5', cartOf('current')],
    ],
    { result: 'current', session: 'current' },
    { isMember: true, hasCart: false },
  ],
  [
    'creates a cart for a member who has none',
    [
      ['GET /current_cart', new MockRefusal(404)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
    { isMember: true, hasCart: false },
  ],
  [
    'finds a member’s new cart if the response is lost',
    [
      ['GET /current_cart', new MockRefusal(404)],
      [CREATE, LOST],
      ['GET /current_cart', cartOf('new')],
      ['GET /carts/new', cartOf('new')],
    ],
    { result: 'new', session: 'new' },
    { isMember: true, hasCart: false },
  ],
  [
    'fails if a member’s cart refuses the package',
    [
      [CHECK, cartOf('mine')],
      [PUT, new MockRefusal(422)],
      ['GET /current_cart', cartOf('mine')],
    ],
    { result: 'failed', session: 'mine' },
    { isMember: true },
  ],
  [
    'fails if the add-ons are refused after the package was added',
    [
      [CHECK, cartOf('mine')],
      [PUT, cartOf('mine')],
      ['PUT /carts/mine/carts_packages/5', new MockRefusal(422)],
    ],
    { result: 'failed', session: 'mine' },
    { isMember: true, addons: true },
  ],
  [
    'fails if the branch is refused after the package was added',
    [
      [CHECK, cartOf('mine')],
      [PUT, cartOf('mine')],
      ['PUT /carts/mine/carts_packages/5', new MockRefusal(500)],
    ],
    { result: 'failed', session: 'mine' },
    { branchId: 71 },
  ],
])('%s', async (_, talk, expected, ...[somebody]) => {
  const { result, session } = await add(talk, somebody);
  expect({ result, session }).toEqual(expected);
});

test('sends the device id for guests only', async () => {
  const talk: Talk = [
    [CHECK, cartOf('mine')],
    [PUT, cartOf('mine')],
    ['PUT /carts/mine/carts_packages/5', cartOf('mine')],
  ];
  const guest = await add(talk, { branchId: 71 });
  for (const { path } of guest.requests) expect(path).toContain('device_id=phone-1');
  const member = await add(talk, { branchId: 71, isMember: true });
  for (const { path } of member.requests) expect(path).not.toContain('device_id');
});

test('creates a guest’s cart if the member signs out meanwhile', async () => {
  const signOut = () => {
    const { resetAuthSessionState }: typeof import('../session/authSession') = require('../session/authSession');
    resetAuthSessionState();
    return new MockRefusal(404);
  };
  const { requests } = await add(
    [
      [CHECK, signOut],
      [CREATE, cartOf('new')],
    ],
    { isMember: true },
  );
  expect(requests.at(-1)?.body).toEqual({ device_id: 'phone-1', package_ids: [5] });
});

test('stores the chosen add-ons, but not the branch', async () => {
  const { requests } = await add(
    [
      [CHECK, cartOf('mine')],
      [PUT, cartOf('mine')],
      ['PUT /carts/mine/carts_packages/5', cartOf('mine')],
    ],
    { branchId: 71, addons: true },
  );
  expect(requests.at(-1)?.body).toEqual({ selected_package_addon_ids: { 12: [3] } });
  expect(requests.at(-1)?.path).not.toContain('location_id');
});

test('adds to the stored cart right after the app’s start', async () => {
  const phone = mockPhone({
    stored: { cart_session: '{"id":"mine"}', device_session: '{"id":"phone-1"}' },
    marketplace: () => cartOf('mine'),
  });
  const { addToCart }: typeof import('./addToCart') = require('./addToCart');
  await addToCart({ packageId: 5 });
  expect(phone.requests.map(({ method, path }) => `${method} ${path}`)).toEqual([
    'GET /carts/mine?device_id=phone-1',
    'PUT /carts/mine/packages/5?device_id=phone-1',
  ]);
});
