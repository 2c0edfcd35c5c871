import type { ComplexJourneySchema } from '@/api/orders/journeySchemas';
import type { Payment } from '@/api/orders/payments';
import { appointmentDates, isForCalendar } from './appointmentDates';
import { markPaidSteps, shownPayments, stepStates, totalPaid } from './journeyRules';

const REQUESTED = { primary_date: '1 May', secondary_date: '2 May' };

test.each([
  ['pending', REQUESTED, ['1 May', '2 May']],
  ['cancelled', { ...REQUESTED, date_confirmed: '3 May' }, ['1 May', '2 May']],
  ['confirmed', { ...REQUESTED, primary_date_confirmed: true }, ['1 May', 'not 2 May']],
  ['confirmed', { ...REQUESTED, secondary_date_confirmed: true }, ['not 1 May', '2 May']],
  ['confirmed', { ...REQUESTED, date_confirmed: '3 May' }, ['3 May']],
  ['confirmed', REQUESTED, []],
  ['redeemed', { ...REQUESTED, primary_date_confirmed: true }, ['1 May', 'not 2 May']],
  ['redeemed', REQUESTED, ['1 May', '2 May']],
  ['pending', {}, []],
])('a %s appointment %j shows %j', (status, appointment, shown) => {
  const dates = appointmentDates(appointment, status).map(({ text, isDropped }) => (isDropped ? `not ${text}` : text));
  expect(dates).toEqual(shown);
});

test.each([
  ['confirmed', '2025-05-01 8:00', '2025-05-01 9:00', true],
  ['cancelled', '2025-05-01 8:00', '2025-05-01 9:00', false],
  ['confirmed', '2025-05-01 6:00', '2025-05-01 7:00', false],
  ['confirmed', '2025-05-01 8:00', undefined, false],
  ['confirmed', 'soon', '2025-05-01 9:00', false],
])('a %s appointment from %s to %s can be added to a calendar: %s', (status, start_date, end_date, isOffered) => {
  expect(isForCalendar({ start_date, end_date }, status, new Date('2025-05-01T07:00+07:00'))).toBe(isOffered);
});

test.each([
  [
    ['completed', 'pending', 'completed'],
    ['completed', 'current', 'pending'],
  ],
  [
    ['completed', 'completed'],
    ['completed', 'completed'],
  ],
  [
    [undefined, 'completed'],
    ['current', 'pending'],
  ],
  [[], []],
])('steps with the statuses %j are shown as %j', (statuses, states) => {
  expect(stepStates(statuses.map((status) => ({ attributes: { status } })))).toEqual(states);
});

test('marks a paid step and all before it as completed before the marketplace does', () => {
  const steps = ['9', '7', '8'].map((id) => ({ id, type: 'step', attributes: { type: 'payment', status: 'pending' } }));
  const paid = { purpose: { step: 7 }, slug: 'a' } as Payment;
  expect(stepStates(markPaidSteps(steps, paid))).toEqual(['completed', 'completed', 'current']);
  expect(stepStates(markPaidSteps(steps, undefined))).toEqual(['current', 'pending', 'pending']);
});

test.each([
  [[500, -100, undefined, 300], 800, [500, undefined, 300], 800],
  [[500, -100], 500, [500], undefined],
  [[500, 300], undefined, [500, 300], undefined],
])('payments %j with the total %j are shown as %j with the total %j', (prices, total_paid, shown, total) => {
  const journey: ComplexJourneySchema = {
    type: 'service_flow',
    total_paid: 7,
    steps: [],
    price_breakdown: prices.map((price, step) => ({ step, price })),
    total_payment: { total_paid },
  };
  expect(shownPayments(journey).map(({ price }) => price)).toEqual(shown);
  expect(totalPaid(journey)).toBe(total);
});
