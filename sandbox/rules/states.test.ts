import { isStepCompleted } from './isStepCompleted';
import { orderStatus } from './orderStatus';
import { reservationStatus } from './reservationStatus';

const NOW = new Date('2026-03-09T10:00:00Z');
const secondsAgo = (seconds: number) => new Date(NOW.getTime() - seconds * 1000);

test.each([
  ['no button pressed at the gateway', null, 'initiated'],
  ['paid, just back in the app', { outcome: 'paid', at: secondsAgo(0), reads: 0 }, 'initiated'],
  ['paid, requested too early', { outcome: 'paid', at: secondsAgo(1), reads: 1 }, 'initiated'],
  ['paid, not requested yet', { outcome: 'paid', at: secondsAgo(9), reads: 0 }, 'initiated'],
  ['paid, requested again', { outcome: 'paid', at: secondsAgo(3), reads: 1 }, 'complete'],
  ['declined', { outcome: 'declined', at: secondsAgo(3), reads: 1 }, 'failed'],
  ['paid, not requested for over a minute', { outcome: 'paid', at: secondsAgo(90), reads: 0 }, 'complete'],
] as const)('order: %s', (_, press, status) => expect(orderStatus(press, NOW)).toBe(status));

const appointment = { status: 'confirmed' } as const;

test.each([
  ['just bought', {}, 'not_exists'],
  ['expired without an appointment', { expiresAt: secondsAgo(1) }, 'expired'],
  ['confirmed by the clinic', { appointment }, 'confirmed'],
  ['confirmed, then the package expired', { appointment, expiresAt: secondsAgo(1) }, 'confirmed'],
  ['cancelled', { appointment, ending: 'cancelled' as const }, 'cancelled'],
])('reservation: %s', (_, facts, status) =>
  expect(reservationStatus({ ending: null, appointment: null, expiresAt: secondsAgo(-1), ...facts }, NOW)).toBe(status),
);

test.each([
  ['appointment', { status: 'pending' }, null, false],
  ['appointment', { status: 'confirmed' }, null, true],
  ['appointment', null, null, false],
  ['payment', null, null, false],
  ['payment', null, { slug: '1' }, true],
] as const)('a step of kind %s with appointment %j and payment %j is completed: %s', (kind, booked, payment, done) =>
  expect(isStepCompleted({ kind, appointment: booked, payment })).toBe(done),
);
