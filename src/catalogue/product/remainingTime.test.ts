import { remainingTime } from './remainingTime';

const NOW = Date.parse('2026-01-10T10:00:00Z');

test.each([
  ['2026-01-14T10:00:01Z', 4, '96:00:01'],
  ['2026-01-14T09:59:59Z', 3, '95:59:59'],
  ['2026-01-10T19:05:07Z', 0, '09:05:07'],
])('until %s are %d whole days, %s', (end, days, clock) => {
  const left = remainingTime(end, NOW);
  expect([left?.days, left?.clock(), left?.isOver]).toEqual([days, clock, false]);
});

test('what has passed is over, and what is no date has no time left to tell', () => {
  expect(remainingTime('2026-01-10T10:00:00Z', NOW)?.isOver).toBe(true);
  expect(remainingTime('soon', NOW)).toBeUndefined();
});
