import { isCompleted } from './journey';
import { orderStatus } from './orderStatus';
import { reservationStatus } from './reservationStatus';

const NOW = new Date('2026-03-09T10:00:00Z');
const secondsAgo = (seconds: number) => new Date(NOW.getTime() - seconds * 1000);

test.each([
  ['nobody pressed', null, 'initiated'],
  ['just back in the app', { outcome: 'paid', at: secondsAgo(0), reads: 0 }, 'initiated'],
  ['asked once, the bank is slow', { outcome: 'paid', at: secondsAgo(1), reads: 1 }, 'initiated'],
  ['never asked yet', { outcome: 'paid', at: secondsAgo(9), reads: 0 }, 'initiated'],
  ['asked again', { outcome: 'paid', at: secondsAgo(3), reads: 1 }, 'complete'],
  ['refused', { outcome: 'declined', at: secondsAgo(3), reads: 1 }, 'failed'],
  ['the app was closed', { outcome: 'paid', at: secondsAgo(90), reads: 0 }, 'complete'],
] as const)('order: %s', (_, press, status) => expect(orderStatus(press, NOW)).toBe(status));

const appointment = { status: 'confirmed' } as const;

test.each([
  ['just bought', {}, 'not_exists'],
  ['forgotten', { expiresAt: secondsAgo(1) }, 'expired'],
  ['agreed with the clinic', { appointment }, 'confirmed'],
  ['agreed, the package has expired since', { appointment, expiresAt: secondsAgo(1) }, 'confirmed'],
  ['called off', { appointment, ending: 'cancelled' as const }, 'cancelled'],
])('reservation: %s', (_, facts, status) =>
  expect(reservationStatus({ ending: null, appointment: null, expiresAt: secondsAgo(-1), ...facts }, NOW)).toBe(status),
);

test.each([
  ['appointment', { status: 'pending' }, null, false],
  ['appointment', { status: 'confirmed' }, null, true],
  ['appointment', null, null, false],
  ['payment', null, null, false],
  ['payment', null, { slug: '1' }, true],
] as const)('a step of kind %s with %j and payment %j is done: %s', (kind, booked, payment, done) =>
  expect(isCompleted({ kind, appointment: booked, payment })).toBe(done),
);
