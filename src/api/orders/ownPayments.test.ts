import { startPhone } from '../testing/startPhone';

test('what an earlier version of the app has kept may have been paid from the start', async () => {
  const purpose = { cart: 'mine' };
  const kept = { owner: '', purpose, mode: 'regular', slug: 'a', state: 'open', since: Date.now(), isTold: false };
  startPhone({ stored: { payments: JSON.stringify({ payments: [kept] }) } });
  const { readDebt }: typeof import('./ownPayments') = require('./ownPayments');
  const { tried } = await readDebt({ purpose, mode: 'qr_code', readAt: Date.now() });
  expect(tried?.slug).toBe('a');
});
