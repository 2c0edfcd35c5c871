import {
  firstAdvanceBooking,
  firstSameDayBooking,
  isSlotOver,
  type PreferredDates,
  toAppointmentRequest,
  toggleDay,
} from './preferredDates';

const at = (time: string) => new Date(`2025-03-14T${time}`);

const both: PreferredDates = {
  start_date: '2025-03-15',
  start_date_time: 'morning',
  end_date: '2025-03-20',
  end_date_time: 'evening',
};

test.each<[string, Partial<PreferredDates>, string, Partial<PreferredDates> | undefined]>([
  [
    'chooses the first date',
    { start_date: '', end_date: '' },
    '2025-03-16',
    { start_date: '2025-03-16', end_date: '' },
  ],
  [
    'chooses the second date after the first',
    { end_date: '' },
    '2025-03-16',
    { start_date: '2025-03-15', end_date: '2025-03-16' },
  ],
  [
    'chooses a new first date after the old one was removed',
    { start_date: '' },
    '2025-03-16',
    { start_date: '2025-03-16' },
  ],
  [
    'removes the first date if it is pressed again',
    {},
    '2025-03-15',
    { start_date: '', start_date_time: 'morning', end_date: '2025-03-20' },
  ],
  [
    'removes the second date if it is pressed again',
    {},
    '2025-03-20',
    { start_date: '2025-03-15', end_date: '', end_date_time: 'evening' },
  ],
  ['does nothing if two other dates are chosen', {}, '2025-03-16', undefined],
  ['replaces a time slot that is over today', { start_date: '' }, '2025-03-14', { start_date_time: 'afternoon' }],
  ['keeps a time slot that is still to come today', { end_date: '' }, '2025-03-14', { end_date_time: 'evening' }],
])('pressing a day %s', (_, dates, day, expected) => {
  const pressed = toggleDay({ ...both, ...dates }, day, at('14:00'));
  if (expected) expect(pressed).toMatchObject(expected);
  else expect(pressed).toBeUndefined();
});

test.each([
  ['10:59:59', 'morning', false],
  ['11:00', 'morning', true],
  ['14:59', 'afternoon', false],
  ['15:00', 'afternoon', true],
  ['21:00', 'evening', false],
] as const)("at %s, today's %s slot is over: %s", (time, slot, expected) => {
  expect(isSlotOver('2025-03-14', slot, at(time))).toBe(expected);
  expect(isSlotOver('2025-03-13', slot, at(time))).toBe(true);
  expect(isSlotOver('2025-03-15', slot, at(time))).toBe(false);
});

test('same-day bookings start today until 18:00, all others tomorrow or later', () => {
  expect(firstSameDayBooking(at('18:00:00.000'))).toBe('2025-03-14');
  expect(firstSameDayBooking(at('18:00:00.001'))).toBe('2025-03-15');
  expect(firstAdvanceBooking(undefined, at('09:00'))).toBe('2025-03-15');
  expect(firstAdvanceBooking('2025-03-18 8:00', at('09:00'))).toBe('2025-03-18');
  expect(firstAdvanceBooking('2025-03-01', at('09:00'))).toBe('2025-03-15');
});

test('sends each date with the start time of its slot, without a leading zero', () => {
  expect(toAppointmentRequest(both)).toEqual({ primary_date: '2025-03-15 8:00', secondary_date: '2025-03-20 15:00' });
});
