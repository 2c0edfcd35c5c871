import { cartOf } from '../testing/cartOf';
import { startPhone } from '../testing/startPhone';

/** A member without a cart on the phone signs out while the marketplace answers. */
const leaveDuring = async (ask: () => Promise<unknown>) => {
  const phone = startPhone({
    entry: { username: '7', password: '{"sessionSecret":"token","mobile":"081"}' },
    marketplace: () => {
      const { forgetUser }: typeof import('../session/forgetUser') = require('../session/forgetUser');
      forgetUser();
      return cartOf('the-members');
    },
  });
  const { readAuthSession }: typeof import('../session/authSession') = require('../session/authSession');
  const { getCartSession }: typeof import('../session/cartSession') = require('../session/cartSession');
  await readAuthSession();
  await ask().catch(() => {});
  expect(phone.requests).toHaveLength(1);
  return [getCartSession().id, phone.stored.get('cart_session')];
};

test('a cart that arrives after its member has left is not taken up', async () => {
  const settle = () => (require('./settleCart') as typeof import('./settleCart')).settleCart();
  const add = () => (require('./addToCart') as typeof import('./addToCart')).addToCart({ packageId: 5 });
  for (const ask of [settle, add]) expect(await leaveDuring(ask)).toEqual([undefined, undefined]);
});
