import { MockRefusal, mockPhone } from '@/api/testing/mockPhone';
import { renderQueryHook } from '@/api/testing/renderQueryHook';
import type { Coupon } from './CouponInfo';

const MALI = { username: '7', password: JSON.stringify({ sessionSecret: 'token', mobile: '0812345678' }) };

test.each([
  ['accepted', { status: 'ok' }],
  ['refused', new MockRefusal(422)],
])('a double tap sends one coupon change, and recalculates the bill when it is %s', async (_, answer) => {
  const phone = mockPhone({
    entry: MALI,
    marketplace: ({ method }) => ({ GET: { data: [] }, POST: answer, PATCH: {} })[method],
  });
  jest.doMock('@/platform/haptics/triggerHaptic', () => ({ triggerHaptic: () => {} }));
  const { useWallet }: typeof import('./useWallet') = require('./useWallet');
  const wallet = await renderQueryHook(() =>
    useWallet({ kind: 'bill', location_id: 101, consumption: 2000, payment_id: 8 }),
  );
  const coupon = { id: '911', attributes: { status: 'collected' } } as Coupon;
  const { press } = wallet.last();
  await wallet.during(() => {
    press(coupon);
    press(coupon);
  });
  expect(phone.requests.filter(({ method }) => method !== 'GET').map(({ path }) => path)).toEqual([
    '/offline_payments/locations/101/coupons/911/change_status?consumption=2000&status=apply',
    '/offline_payments/8?location_id=101',
  ]);
  expect(wallet.last().isPending).toBe(false);
});
