import { cartOf } from '../testing/cartOf';
import { MockRefusal, mockPhone } from '../testing/mockPhone';

/** A member signs out while the marketplace answers with their cart. */
const leaveDuring = async (ask: () => Promise<unknown>, cart_session = '{}') => {
  const phone = mockPhone({
    entry: { username: '7', password: '{"sessionSecret":"token","mobile":"081"}' },
    stored: { device_session: '{"id":"phone"}', cart_session },
    marketplace: ({ path }) => {
      if (path.startsWith('/carts/a-guests'))
        return path.includes('device_id') ? cartOf('a-guests') : new MockRefusal(404);
      const { forgetUser }: typeof import('../session/sessionLifecycle') = require('../session/sessionLifecycle');
      forgetUser();
      return cartOf('the-members');
    },
  });
  const { readAuthSession }: typeof import('../session/authSession') = require('../session/authSession');
  const { getCartSession, readCartSession }: typeof import('../session/cartSession') =
    require('../session/cartSession');
  await Promise.all([readAuthSession(), readCartSession()]);
  await ask().catch(() => {});
  expect(phone.requests.at(-1)?.path).toMatch(/^\/(current_cart|carts$)/);
  return [getCartSession().id, phone.stored.get('cart_session')];
};

test('ignores a cart that arrives after its member has signed out', async () => {
  const settle = () => (require('./ensureOwnCart') as typeof import('./ensureOwnCart')).ensureOwnCart();
  const add = () => (require('./addToCart') as typeof import('./addToCart')).addToCart({ packageId: 5 });
  for (const ask of [settle, add]) expect(await leaveDuring(ask)).toEqual([undefined, undefined]);
  expect(await leaveDuring(settle, '{"id":"a-guests"}')).toEqual([undefined, undefined]);
});
