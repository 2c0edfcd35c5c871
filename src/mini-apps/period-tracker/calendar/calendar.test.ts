/*
 * Checks the calendar's calculations without rendering: the grouping by day, the marker, the title
 * of a month and the scroll offset.
 */
import { dayRecordAt } from '@/elements/calendar/month';
import type { PeriodEntry } from '../api/endpoints';
import { entriesByDay, withoutExamples } from '../state/entryList';
import { markerOf } from './markerOf';
import { monthTitle } from './monthTitle';
import { weekScrollOffset } from './weekScrollOffset';

// As on a phone of the reference size, where nothing is scaled.
jest.mock('@/elements/scaling', () => ({ moderateScale: (size: number) => size }));

/**
 * The tests tell entries apart by `id`; the fields that don't matter to them are the same for all.
 */
const entry = (id: string, date: string, isExample?: boolean): PeriodEntry => {
  const now = '2026-03-09T02:00:00.000Z';
  return { id, date, isExample, userId: 'mali', type: 'period', isPrediction: false, createdAt: now, updatedAt: now };
};

// The days come out in order although the 10th is passed first, while the entries of a day keep
// their order, "b" before "a". The 11th has only an example and must not appear.
test('groups entries by day, without the examples', () => {
  const entries = [entry('b', '2026-03-09'), entry('x', '2026-03-09', true), entry('a', '2026-03-09')];
  const all = [entry('c', '2026-03-10'), ...entries, entry('y', '2026-03-11', true)];
  const days = entriesByDay(withoutExamples(all));
  expect([...days].map(([day, own]) => [day, own.map(({ id }) => id).join()])).toEqual([
    ['2026-03-09', 'b,a'],
    ['2026-03-10', 'c'],
  ]);
});

// One entry shows its own emoji, several show their number, and the number stops at nine.
test.each([
  [0, undefined],
  [1, '🩸'],
  [3, '3️⃣'],
  [9, '9️⃣'],
  [12, '9️⃣'],
])('%i entries are marked with %s', (count, marker) => {
  expect(markerOf(Array.from({ length: count }, () => ({ type: 'period' })))).toBe(marker);
});

// The Buddhist year would be 2569.
test('shows the Gregorian year in Thai, too', () => {
  expect(monthTitle(dayRecordAt(Date.UTC(2026, 11, 1)), 'th')).toBe('ธันวาคม 2026');
});

// With a window height of 844 the week should be at 120 + (844 - 120 - 100) * 0.3 = 307.2. 15
// March 2025 is in the third week, so the offset is 600 + 100 + 2 * 66 - 307.2 = 524.8. For a
// month that begins at 0 the result would be negative and becomes 0. Without a position the
// fallback of 400 is used.
test.each([
  // The first week of this month has only one day, a Saturday.
  ['2025-03-15', 600, 524.8],
  ['2026-02-28', 600, 600 + 100 + 3 * 66 - 307.2],
  ['2025-03-15', 0, 0],
  ['2025-03-15', undefined, 400],
])('scrolls to the week of %s, in a month that begins at %s, with the offset %s', (day, monthTop, offset) => {
  expect(weekScrollOffset(dayRecordAt(Date.parse(day)), monthTop, 844)).toBeCloseTo(offset);
});
