import type { OrderResponse } from '@/api/orders/schemas';
import { cartOf } from '@/api/testing/cartOf';
import { mockPhone } from '@/api/testing/mockPhone';

const order = { data: { id: '5', attributes: { status: 'complete', cart_slug: 'bought' } } } as OrderResponse;

type Play = { id?: string; isLeaving?: boolean; isOwn?: boolean };

test.each<[string, Play, (string | undefined)[]]>([
  ['reports the purchase, switches to the next cart and opens the orders', {}, ['["5"]', '{"id":"next"}', 'order']],
  [
    'stays on a page about something else if the user wants to see the orders later',
    { id: 'other' },
    ['["5"]', '{"id":"next"}', undefined],
  ],
  ['stops if the user signs out before the next cart is known', { isLeaving: true }, [undefined, undefined, undefined]],
  ['doesn’t report a purchase that was made on another phone', { isOwn: false }, [undefined, '{"id":"next"}', 'order']],
])('after a payment, %s', async (_, { id = 'bought', isLeaving = false, isOwn = true }, left) => {
  const phone = mockPhone({
    entry: { username: '7', password: '{"sessionSecret":"token","mobile":"081"}' },
    marketplace: () => {
      const { forgetUser }: typeof import('@/api/session/sessionLifecycle') = require('@/api/session/sessionLifecycle');
      if (isLeaving) forgetUser();
      return cartOf('next');
    },
  });
  let opened: string | undefined;
  const navigationRef = {
    isReady: () => false,
    getRootState: () => ({ routes: [{ name: 'cart' }] }),
    getCurrentRoute: () => ({ params: { id } }),
    dispatch: ({ payload }: { payload: { routes: { name: string }[] } }) => {
      opened = payload.routes.at(-1)?.name;
    },
  };
  jest.doMock('@/base/routes/navigation', () => ({ navigationRef }));
  const showAlert: typeof import('@/platform/alerts/showAlert').showAlert = (_title, _message, [later] = []) =>
    later?.onPress?.();
  jest.doMock('@/platform/alerts/showAlert', () => ({ showAlert }));
  const { readAuthSession }: typeof import('@/api/session/authSession') = require('@/api/session/authSession');
  const { leavePaidOrder }: typeof import('./leavePaidOrder') = require('./leavePaidOrder');
  const { updatePaymentFromOrder }: typeof import('@/api/orders/ownPayments') = require('@/api/orders/ownPayments');
  await readAuthSession();
  await updatePaymentFromOrder(order, { owner: '7', slug: 'paid', purpose: { cart: 'bought' }, isElsewhere: !isOwn });
  await leavePaidOrder('paid', order);
  const { stored } = phone;
  expect([stored.get('ORDER_ANALYTICS_CAPTURED'), stored.get('cart_session'), opened]).toEqual(left);
  // Without the alert, the user learns of the payment from the list of orders: the app may be closed before that.
  expect(stored.get('payments')?.includes('"isTold":true')).toBe(id === 'other');
});
