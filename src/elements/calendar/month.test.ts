import { dayRecordAt, monthAfter, weeksOf } from './month';

const first = (text: string) => dayRecordAt(Date.parse(text));

test.each([
  // A month that fills its weeks, one that starts on a Saturday, a leap year's February.
  [
    '2026-02-01',
    [
      [1, 7],
      [8, 14],
      [15, 21],
      [22, 28],
    ],
  ],
  [
    '2026-08-01',
    [
      [1, 1],
      [2, 8],
      [9, 15],
      [16, 22],
      [23, 29],
      [30, 31],
    ],
  ],
  [
    '2028-02-01',
    [
      [1, 5],
      [6, 12],
      [13, 19],
      [20, 26],
      [27, 29],
    ],
  ],
])('splits the month from %s into weeks that start on Sunday', (month, weeks) => {
  const days = weeksOf(first(month)).map((week) => week.flatMap((day) => (day ? [day.day] : [])));
  expect(days.map((week) => [week[0], week.at(-1)])).toEqual(weeks);
});

test('monthAfter crosses the turn of the year in both directions', () => {
  expect(monthAfter(first('2026-12-01'), 1).dateString).toBe('2027-01-01');
  expect(monthAfter(first('2026-01-31'), -1).dateString).toBe('2025-12-01');
});
