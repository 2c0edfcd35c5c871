import { cartOf } from '../testing/cartOf';
import { mockPhone } from '../testing/mockPhone';
import { renderQueryHook } from '../testing/renderQueryHook';
import type { CartResponse } from './schemas';

const shortDelay = () => new Promise((done) => setTimeout(done, 20));

const withHints = (cart: CartResponse) => {
  Object.assign(cart.data.attributes, { selected_qr_price: 290, has_installment: true });
  return cart;
};

test('shows an edited cart at once, and refetches what depends on it', async () => {
  const phone = mockPhone({
    stored: { device_session: '{"id":"phone"}' },
    marketplace: async ({ method, path }) => {
      if (method === 'DELETE') return cartOf('mine', 200);
      const isFirst = phone.requests.length <= 2;
      await shortDelay();
      if (path.startsWith('/installments')) return { data: { attributes: { installments_per_month: [] } } };
      return isFirst ? withHints(cartOf('mine', 300)) : cartOf('mine', 250);
    },
  });
  const { useQuery }: typeof import('@tanstack/react-query') = require('@tanstack/react-query');
  const { apiClient }: typeof import('../client/apiClient') = require('../client/apiClient');
  const { useCart }: typeof import('./useCart') = require('./useCart');
  const { deletePackage }: typeof import('./editCart') = require('./editCart');
  const { useDeviceSession }: typeof import('../session/deviceSession') = require('../session/deviceSession');

  const screen = await renderQueryHook(() => {
    useQuery({ queryKey: ['installments'], queryFn: () => apiClient.get('/api/v3/installments') });
    useDeviceSession();
    const cart = useCart('mine', { device_id: 'phone' }).data?.data.attributes;
    return `${cart?.selected_price}, by QR code ${cart?.selected_qr_price}, by the month ${cart?.has_installment}`;
  });
  expect(screen.last()).toBe('300, by QR code 290, by the month true');
  const seen = await screen.during(() => deletePackage({ id: 'mine', package_id: '5' }));
  expect([...new Set(seen)]).toEqual([
    '200, by QR code undefined, by the month true',
    '250, by QR code undefined, by the month undefined',
  ]);
  const asked = phone.requests.slice(2).map(({ method, path }) => `${method} ${path.split('?')[0]}`);
  expect(asked).toEqual(['DELETE /carts/mine/packages/5', 'GET /carts/mine', 'GET /installments']);
});

test('the badge shows the number of items in the current cart', async () => {
  const phone = mockPhone({
    stored: { device_session: '{"id":"phone"}' },
    marketplace: async ({ path }) => {
      await shortDelay();
      return { quantity: path.startsWith('/carts/first') ? 3 : 5 };
    },
  });
  const { useCartItemsCount }: typeof import('./useCartItemsCount') = require('./useCartItemsCount');
  const { updateCartSession }: typeof import('../session/cartSession') = require('../session/cartSession');
  const screen = await renderQueryHook(useCartItemsCount);
  expect([screen.last(), phone.requests]).toEqual([0, []]);
  const changeTo = async (id?: string) => [...new Set(await screen.during(() => updateCartSession({ id })))];
  expect(await changeTo('first')).toEqual([0, 3]);
  expect(await changeTo('second')).toEqual([3, 5]);
  expect(await changeTo(undefined)).toEqual([0]);
  expect(phone.requests.map(({ path }) => path)).toEqual([
    '/carts/first/quantity?device_id=phone',
    '/carts/second/quantity?device_id=phone',
  ]);
});
