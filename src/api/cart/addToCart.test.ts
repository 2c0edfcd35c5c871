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
  ['no cart yet', [[CREATE, cartOf('new')]], { result: 'new', session: 'new' }, { hasCart: false }],
  [
    'a cart that is there',
    [
      [CHECK, cartOf('mine')],
      [PUT, cartOf('mine')],
    ],
    { result: 'mine', session: 'mine' },
  ],
  [
    'a cart that is gone',
    [
      [CHECK, new MockRefusal(404)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
  ],
  [
    'a cart that is gone, and no new one to be had',
    [
      [CHECK, new MockRefusal(404)],
      [CREATE, new MockRefusal(500)],
    ],
    { result: 'failed', session: 'mine' },
  ],
  ['a check that finds the server down', [[CHECK, new MockRefusal(500)]], { result: 'failed', session: 'mine' }],
  ['a check whose answer is lost', [[CHECK, LOST]], { result: 'failed', session: 'mine' }],
  [
    'a cart that waits for a new choice of add-ons',
    [
      [CHECK, ADD_ONS],
      [PUT, cartOf('mine')],
    ],
    { result: 'mine', session: 'mine' },
  ],
  [
    'a cart that is refused',
    [
      [CHECK, new MockRefusal(422)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
  ],
  [
    'a member whose session has ended',
    [
      [CHECK, new MockRefusal(401)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
    { isMember: true },
  ],
  [
    'a package that is sold out',
    [
      [CHECK, cartOf('mine')],
      [PUT, new MockRefusal(422)],
    ],
    { result: 'failed', session: 'mine' },
  ],
  [
    'a member whose cart has moved on',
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
    'a member whose cart isn’t known yet',
    [
      ['GET /current_cart', cartOf('current')],
      ['GET /carts/current', cartOf('current')],
      ['PUT /carts/current/packages/5', cartOf('current')],
    ],
    { result: 'current', session: 'current' },
    { isMember: true, hasCart: false },
  ],
  [
    'a member who has no cart yet',
    [
      ['GET /current_cart', new MockRefusal(404)],
      [CREATE, cartOf('new')],
    ],
    { result: 'new', session: 'new' },
    { isMember: true, hasCart: false },
  ],
  [
    'a member whose new cart got lost on its way',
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
    'a member whose cart refuses the package',
    [
      [CHECK, cartOf('mine')],
      [PUT, new MockRefusal(422)],
      ['GET /current_cart', cartOf('mine')],
    ],
    { result: 'failed', session: 'mine' },
    { isMember: true },
  ],
  [
    'a member whose add-ons are refused after the package was taken',
    [
      [CHECK, cartOf('mine')],
      [PUT, cartOf('mine')],
      ['PUT /carts/mine/carts_packages/5', new MockRefusal(422)],
    ],
    { result: 'failed', session: 'mine' },
    { isMember: true, addons: true },
  ],
  [
    'a branch that is refused after the package was taken',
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

test('a guest names the phone in every request, a member never', async () => {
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

test('a sign-out in the middle leaves a cart that belongs to the phone', async () => {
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

test('chosen add-ons go along, and leave the branch for later', async () => {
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

test('a press right after the start goes to the cart that the phone remembers', async () => {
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
