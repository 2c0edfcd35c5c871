import { mockPhone } from '@/api/testing/mockPhone';

test('a paid order that is refunded later is not announced as a failed payment', async () => {
  const paid = { owner: '7', purpose: { cart: 'x' }, mode: 'regular', slug: 'order', state: 'paid', isTold: true };
  const payments = JSON.stringify({ payments: [{ ...paid, since: 1, triedAt: 1, paidAt: 1 }] });
  const { stored } = mockPhone({ stored: { payments } });
  const { announceFailedPayment }: typeof import('./ownPayments') = require('./ownPayments');
  await announceFailedPayment('order');
  expect(stored.get('payments')).toBe(payments);
});
